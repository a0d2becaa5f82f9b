namespace Tembra.Games.Challenge.Game520;

/// <summary>A thing to drag in the intro, one of the intro's buttons, or an answer to tap afterwards.</summary>
public sealed class Game_520InteractionManager : GameOption<Game_520ChallengeController>
{
    private const float Pressed = 0.8f;

    /// <summary>It is no part of the intro, and cannot be dragged there.</summary>
    public bool sceneObject;
    public bool isButton;

    protected override bool IsDraggable => Game.GameTypeNew == GameCategory.DragDrop && !isButton && !sceneObject;
    protected override bool IsTappable => Game.GameTypeNew != GameCategory.DragDrop && sceneObject;

    private bool IsLiveButton => isButton && Game.IntroSegmentPlaying && StaticGameValues.CanClickGameOptions;

    public override void Press()
    {
        base.Press();
        if (!IsLiveButton)
            return;
        Owner.Scale = new Vector2(Pressed);
        Game.PlayButtonAudio();
    }

    public override void Release()
    {
        if (isButton)
            Owner.Scale = Vector2.One;
        base.Release();
    }

    public override void Tap()
    {
        base.Tap();
        if (!IsLiveButton)
            return;
        Owner.Scale = Vector2.One;
        Game.ButtonPressed(Owner);
    }

    protected override void PickUp()
    {
        Game.cancelInvokeMethods();
        base.PickUp();
    }

    protected override bool CountsAsDropZone(SceneObject other) => true;

    /// <summary>Only what is let go in the open finds its place.</summary>
    protected override void Drop(SceneObject? zone)
    {
        if (zone is null)
            Game.IntroOptionsDragged(Owner);
        else
            Game.SendHome(Owner, reopenInput: true);
    }
}
