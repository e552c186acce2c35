namespace Dragonship.Sea;

/// <summary>Whether a template is named by its path or given itself.</summary>
public enum PrefabObjectMode { PATH = 1, PREFAB }
