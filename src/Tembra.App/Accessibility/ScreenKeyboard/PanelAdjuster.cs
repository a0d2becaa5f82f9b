using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.ScreenKeyboard;

/// <summary>
/// On a text field: lifts a panel while a keyboard is up for the field, so that the field stays in sight.
/// </summary>
public abstract class PanelAdjuster : Component
{
    private const int Eighths = 8;

    public required Element panel;

    private Vector2 restingOffset;
    private float currentKeyboardHeightRatio;

    protected TextField inputField => Owner.Require<TextField>();

    /// <summary>The share of the screen that a keyboard hides on behalf of this field.</summary>
    protected abstract float KeyboardHeightRatio { get; }

    /// <summary>The field is lifted clear of this many eighths of the screen.</summary>
    protected abstract int CoveredEighths { get; }

    protected override void OnStart() => restingOffset = panel.Offset;

    /// <summary>
    /// Putting back comes first in a frame, so that the next field of the same panel has the last word.
    /// </summary>
    protected override void OnUpdate()
    {
        if (KeyboardHeightRatio == 0)
            PutBack();
    }

    protected override void OnLateUpdate()
    {
        if (KeyboardHeightRatio is var ratio && (ratio == 0 || ratio == currentKeyboardHeightRatio))
            return;

        currentKeyboardHeightRatio = ratio;
        panel.Offset = restingOffset;
        panel.Root?.LayOut();
        var room = Screen.Height - Camera.WorldToStage(inputField.Bounds.Min, Owner.ScreenSpace).Y;
        var shortfall = Screen.Height / Eighths * CoveredEighths - room;
        if (shortfall > 0)
            panel.Offset -= Vector2.UnitY * shortfall * panel.Size.Y / Screen.Height;
    }

    protected override void OnDisable() => PutBack();

    private void PutBack()
    {
        if (currentKeyboardHeightRatio != 0)
            panel.Offset = restingOffset;
        currentKeyboardHeightRatio = 0;
    }
}
