namespace Tembra.Games.Named.Train;

/// <summary>A wagon, which answers a press wherever that is let go.</summary>
public sealed class TrainInteraction : Component, IKeyboardTarget
{
    public required SceneObject glowObject;

    /// <summary>Carries a chime and the pointing hand.</summary>
    public required SceneObject tutHand;
    public required SceneObject[] lineObjects;

    /// <summary>What is tinted while the wagon is a wrong one.</summary>
    public required SpriteRenderer[] colorSprites;

    /// <summary>Only on the avatar's wagon.</summary>
    public SceneObject? avatarFront;

    /// <summary>Only on the host's wagon.</summary>
    public SpriteResolver? mouthSprites;

    private TrainGameManager gameManager = null!;

    private SceneObject Hand => tutHand.Part(Controls.PointingHand.Name);

    public void Tap()
    {
        if (gameManager.readyForAnswer)
            gameManager.AnswerCheck(Owner);
    }

    public void ShowHand() => tutHand.Active = Hand.Active = true;

    public void LightUp()
    {
        (tutHand.Active, Hand.Active, glowObject.Active) = (true, false, true);
        foreach (var line in lineObjects)
            line.Picture().Color = new Color(1, 1, 0);
    }

    public void Dim()
    {
        glowObject.Active = false;
        foreach (var line in lineObjects)
            line.Picture().Color = Color.White;
        tutHand.Require<AudioSource>().Pause();
    }

    protected override void OnCreate() => gameManager = World.Find<TrainGameManager>()!;

    protected override void OnRelease() => Tap();
}
