/*
 * Counts from 1, so a new AttributeModify holds 0, which is no named operator, until one is set.
 */
namespace Zu.Combat;

public enum OperatorType { Increase = 1, Reduce, Multiply, Divide, Equal, Modulo }
