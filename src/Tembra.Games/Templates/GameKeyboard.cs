namespace Tembra.Games.Templates;

/// <summary>Which step of a finger Enter stands for on something that is no answer option.</summary>
public enum ExtraTouch
{
    Tap,
    Press,
    PressAndTap,
}

/// <summary>The keyboard of a game with things of its own to touch, or with options that come and go.</summary>
public class GameKeyboard : KeyboardAccessibilityManagerGenericScript
{
    public GameKeyboard() => isAnyColliderObjHasDiffScript = true;

    /// <summary>Whether the focus passes over an option that is hidden, spent or shrunk to nothing.</summary>
    protected virtual bool SkipsUntouchableOptions => true;

    /// <summary>Whether the focus passes over a host or an avatar that is hidden or takes no touch.</summary>
    protected virtual bool SkipsUntouchableCharacters => false;

    /// <summary>Whether the game's own things are out of reach while answers are.</summary>
    protected virtual bool SkipsExtrasWhileBlocked => false;

    protected virtual ExtraTouch ExtraTouch => ExtraTouch.Tap;

    /// <summary>Whether one of the game's own things keeps the focus after Enter, so that it can be used again.</summary>
    protected virtual bool KeepsFocusOnExtras => false;

    /// <summary>Whether the game's own draggable things are carried with the arrows, as options are.</summary>
    protected virtual bool CarriesExtras => true;

    protected override bool CanCarry => base.CanCarry || tempHighlightedObject?.Tag == FocusTags.ExtraOptionsDD;

    protected override bool SkipsGameOption(SceneObject obj) =>
        base.SkipsGameOption(obj) || (SkipsUntouchableOptions && !CanBeTouched(obj));

    protected override bool SkipsCharacter(SceneObject obj) =>
        base.SkipsCharacter(obj) || (SkipsUntouchableCharacters && !CanBeTouched(obj));

    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj) || (SkipsExtrasWhileBlocked && !StaticGameValues.CanClickGameOptions);

    protected override void Submit(SceneObject focus)
    {
        if (KeepsFocusOnExtras && focus.Tag == FocusTags.ExtraOptionsOS)
            SubmitExtraOption(focus);
        else
            base.Submit(focus);
    }

    protected override void UseExtraOption(SceneObject extra)
    {
        if (ExtraTouch != ExtraTouch.Tap)
            extra.Input()?.Press();
        if (ExtraTouch != ExtraTouch.Press)
            extra.Input()?.Tap();
    }

    protected override void SubmitExtraDragOption(SceneObject extra)
    {
        if (!CarriesExtras)
            base.SubmitExtraDragOption(extra);
        else if (initDrag || !FunctionForIteration(extra))
            InteractWithDDGameObject();
    }
}
