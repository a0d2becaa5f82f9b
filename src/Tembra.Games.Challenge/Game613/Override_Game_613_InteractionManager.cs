namespace Tembra.Games.Challenge.Game613;

/// <summary>A number, which shrinks in the hand and leaves a marker at its home; or the hammer of the ending.</summary>
public sealed class Override_Game_613_InteractionManager : GameOption<Override_Game_613_ChallangeController>
{
    public const string MarkerName = "Marker";

    private const float HeldScale = 0.7f;
    private const double ShrinkTime = 0.1;

    /// <summary>It has been counted in this challenge.</summary>
    public bool AnswerGiven { get; set; }

    public SceneObject Marker => field ??= Owner.Parent!.Part(MarkerName);

    protected override bool IsDraggable => base.IsDraggable && !IsHammer;

    private bool IsHammer => Owner.Tag == FocusTags.ExtraOptionsDD;

    public override void Tap()
    {
        if (!IsHammer)
            return;
        Owner.Require<Collider>().Enabled = false;
        Game.QaroJumpTimeCall();
    }

    protected override void PickUp()
    {
        base.PickUp();
        Marker.Active = true;
        StartRoutine(() => VisualEffetManager.ScaleObject(Owner, ShrinkTime, HeldScale, HeldScale));
    }

    protected override void Drop(SceneObject? zone)
    {
        StopAllRoutines();
        base.Drop(zone);
    }

    protected override void OnLateUpdate()
    {
        // The keyboard, the pointer or a time-out may take the number out of the hand without a drop.
        if (!IsHammer && !shouldMove && Owner.Position == Marker.Position)
            Marker.Active = false;
    }
}

/// <summary>An animal, which stays in its place while its figure rocks.</summary>
public sealed class Game_613_AnimalInteraction : RockingButton
{
    protected override SceneObject Figure => Owner.Figure();
}

/// <summary>Enter taps the hammer, and in the ending the host can be reached again.</summary>
public sealed class Override_Game_613_KeyboardAccessibilityManagerGenericScript()
    : StageKeyboard(new() { CarriesExtras = false })
{
    protected override bool SkipsCharacter(SceneObject obj) =>
        obj.Tag == FocusTags.Host
            ? !isIntrofinished
                || (World.Find<Override_Game_613_ChallangeController>()!.StartQaroTouch && !isEndChallengeCompleted)
            : base.SkipsCharacter(obj);
}
