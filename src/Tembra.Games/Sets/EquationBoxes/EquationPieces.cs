namespace Tembra.Games.Sets.EquationBoxes;

/// <summary>The number in a box. It can be carried to another, and goes in a poof beside them.</summary>
public class BoxedNumber : LoosePiece
{
    public override bool CanBeDragged => Picture.Sprite is not null && Game.AllowsDragOut;

    private EquationController Game => field ??= World.Find<EquationController>()!;

    protected override bool Deliver()
    {
        if (Game.PassOn(Owner))
            return false;
        Picture.Sprite = null;
        Game.playPoofAudio();
        Fx.Poof.PlayAt(Owner.Position);
        return false;
    }
}

/// <summary>The green button under an equation. Its parent dips and swells when it is pressed.</summary>
public class EquationButton : Tappable
{
    private const double BeatTime = 0.18;
    private static readonly float[] Beats = [0.9f, 1.1f];

    public EquationButton() => Sound = null;

    /// <summary>Covers the button once it is pressed.</summary>
    public SceneObject tapButtonObject => Owner.Part(Controls.GreenButtonPressed.Name);

    public override bool IsOpen => Game.enableGreenButton && StaticGameValues.CanClickGameOptions;

    private EquationController Game => field ??= World.Find<EquationController>()!;

    protected override void Act()
    {
        tapButtonObject.Active = true;
        Game.CheckForDDCorrectAnswerUpdated();
        StartRoutine(Pulse);
    }

    private async Task Pulse()
    {
        foreach (var beat in Beats)
        {
            Owner.Parent!.Scale = new Vector2(beat);
            await Delay(BeatTime);
        }
        Owner.Parent!.Scale = Vector2.One;
    }
}
