namespace VornSDK_Core;

/// <summary>The buttons of a message box.</summary>
public enum DialogResult { Ok, OKCancel, RetryCancel, YesNo, YesNoCancel }
