using System.Text.RegularExpressions;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.ScreenKeyboard;

/// <summary>Keeps a field clear of our own on-screen keyboard, and says which of its keys the field takes.</summary>
public sealed partial class InputFieldScreenKeyboardPanelAdjusterCustomOSK : PanelAdjuster
{
    /// <summary>Deleting in the empty field brings the capitals back.</summary>
    public bool isFirstAndLastNameInputField;

    public bool isLastName;
    public bool onlyAlphabets;
    public bool onlyNumbers;
    public bool allowDecimalNumbers;

    /// <summary>The keyboard is up for this field.</summary>
    public bool isSelected => KeyboardScript.instance?.TextField == inputField;

    protected override float KeyboardHeightRatio => isSelected ? KeyboardScript.KeyboardHeight / Screen.Height : 0;

    protected override int CoveredEighths => 3;

    // The first two match a key that is refused, the third a text that is allowed.
    [GeneratedRegex("[^A-Za-z0-9_]")]
    private static partial Regex regexForFirstAndLastName { get; }

    [GeneratedRegex("[^A-Za-z0-9]")]
    private static partial Regex regexForLastName { get; }

    [GeneratedRegex(@"^\-?[0-9]+\.?[0-9]*$")]
    private static partial Regex regexDecimals { get; }

    private bool IsFull => inputField.MaxLength > 0 && inputField.Text.Length >= inputField.MaxLength;

    public bool Accepts(string key) => IsNumeric(key) ? AcceptsInNumber(key, inputField.Text) : AcceptsInText(key);

    private bool IsNumeric(string key) =>
        int.TryParse(key, out _)
        || inputField.ContentType == ContentType.DecimalNumber
        || (key == "-" && inputField.ContentType is ContentType.IntegerNumber or ContentType.Pin)
        || (key == "." && allowDecimalNumbers);

    private bool AcceptsInNumber(string key, string text) =>
        (key == "-" && text.Length == 0)
        || (!onlyAlphabets && !IsFull && (allowDecimalNumbers ? regexDecimals.IsMatch(text + key) : key != "-"));

    private bool AcceptsInText(string key) =>
        !onlyNumbers
        && !IsFull
        && !(inputField.ContentType == ContentType.Name && regexForFirstAndLastName.IsMatch(key))
        && !((onlyAlphabets || isLastName) && regexForLastName.IsMatch(key));
}
