/*
 * Marks content entries; ResourcesSettings.GetPreloadList picks only those labelled Preload.
 */
namespace Dragonship.Framework;

public enum ResourcesLabelType { None, Preload }
