namespace Dragonship.Model;

/// <summary>How a rewarded video ended. Only a finished one pays.</summary>
public enum AdCloseType { NONE, LOAD_FAILED, CLOSE, FINISHED }
