namespace Tembra.Games.Sets.EquationBoxes;

/// <summary>
/// An animal that bounces when tapped, at any time. An animator that would be in the way rests meanwhile.
/// </summary>
public abstract class BouncingAnimal : Tappable
{
    private const float BounceHeight = 0.2f;
    private const double MoveTime = 0.35;

    private Routine? bounce;

    protected BouncingAnimal() => Sound = null;

    /// <summary>A second bounce from mid-air would leave it hanging there.</summary>
    public override bool IsOpen => bounce is not { IsRunning: true };

    protected abstract Animator Resting { get; }

    protected EquationController Game => field ??= World.Find<EquationController>()!;

    protected override void Act() => OnOppor1Click();

    private void OnOppor1Click()
    {
        bounce = Game.StartRoutine(BounceOnce);
        Game.audioManagerInstance.PlayAudioClip(Game.boingSound);
    }

    private async Task BounceOnce()
    {
        var ground = Owner.Position;
        Resting.Enabled = false;
        await Owner.GlideTo(ground + BounceHeight * Vector2.UnitY, MoveTime);
        Resting.Enabled = true;
        await Owner.GlideTo(ground, MoveTime);
    }
}
