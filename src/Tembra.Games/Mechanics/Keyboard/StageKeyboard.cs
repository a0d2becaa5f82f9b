namespace Tembra.Games.Mechanics;

/// <summary>
/// Keyboard play as games have it: whatever a finger cannot use is passed over, and a game's own input components are
/// tapped and carried like options. A game with a keyboard of its own names its rules, or derives from it.
/// </summary>
public class StageKeyboard : KeyboardAccessibilityManagerGenericScript
{
    private readonly FocusRules rules;

    public StageKeyboard(FocusRules? rules = null) =>
        (this.rules, SkipsSpentOptions, isAnyColliderObjHasDiffScript) = (rules ?? FocusRules.Plain, true, true);

    protected override bool CanCarry =>
        base.CanCarry
        || tempHighlightedObject?.Tag == FocusTags.ExtraOptionsDD
        || tempHighlightedObject?.Get<IDraggable>() is not null;

    /// <summary>Lets go of whatever has the focus.</summary>
    public void ResetAccessibility() => ResetTempHighlightedObject();

    protected override bool SkipsGameOption(SceneObject obj) =>
        base.SkipsGameOption(obj)
        || CheckColliderSize(obj)
        || (rules.SkipsPassingOptions && obj.Get<Collider>() is { TakesPointer: false });

    protected override bool SkipsCharacter(SceneObject obj) =>
        base.SkipsCharacter(obj) || (rules.SkipsUntouchableCharacters && !CanBeTouched(obj));

    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj)
        || (rules.SkipsExtrasWhileBlocked && !StaticGameValues.CanClickGameOptions)
        || obj.Get<Tappable>() is { IsOpen: false }
        || obj.Get<IDraggable>() is { CanBeDragged: false };

    protected override void Move(Func<SceneObject?> inGame, Func<SceneObject?> inSettings)
    {
        if (rules.FollowsThings)
            LayOutGraph(Graph.Objects);
        base.Move(inGame, inSettings);
    }

    /// <summary>Links these things anew, by where they are now.</summary>
    protected virtual void LayOutGraph(IEnumerable<SceneObject> things)
    {
        var all = things.ToLookup(IsOption);
        currentChallenge[tempchallengeID] = FocusGraph.FromPositions(all[true], all[false]);
    }

    public override void InteractWithDDGameObject()
    {
        if (initDrag && rules.KeepsFocusOnDrops)
            PutDown(tempHighlightedObject);
        else
            base.InteractWithDDGameObject();
    }

    protected override void Submit(SceneObject focus)
    {
        if (rules.KeepsFocusOnExtras && focus.Tag == FocusTags.ExtraOptionsOS)
            SubmitExtraOption(focus);
        else
            base.Submit(focus);
    }

    protected override void UseExtraOption(SceneObject extra)
    {
        if (rules.ExtraTouch != ExtraTouch.Tap)
            extra.Input()?.Press();
        if (rules.ExtraTouch != ExtraTouch.Press)
            base.UseExtraOption(extra);
    }

    protected override void SubmitExtraDragOption(SceneObject extra)
    {
        if (!rules.CarriesExtras)
            base.SubmitExtraDragOption(extra);
        else if (initDrag || !SkipsExtraOption(extra))
            InteractWithDDGameObject();
    }

    protected override void CarryTo(SceneObject obj, Vector2 position)
    {
        if (obj.Get<IDraggable>() is { } own)
            own.CarryTo(position);
        else
            base.CarryTo(obj, position);
    }
}
