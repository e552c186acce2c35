namespace Dragonship.Model;

/// <summary>How far a task, a building site or a production slot is.</summary>
public enum TaskStatus { None, Pending, Completed, Received }
