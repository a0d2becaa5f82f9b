/*
 * Stages the moment a rocket part is won. The constructor builds the part hidden and writes two
 * segments: the zone controller plays the first at the start of such a visit to show the part, and
 * a tap starts the second, which ends by leaving for the base camp. The part is not among the
 * controller's props, so this class switches it on and off itself.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Effects;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;

namespace Tembra.App.Hub.Worlds;

/// <summary>The end of a finished world: its rocket part appears, and a tap carries it off to the base camp.</summary>
internal sealed class RocketPartFind
{
    /// <summary>
    /// Times both the growth and the wait after it, so the part takes taps only once it is full
    /// size.
    /// </summary>
    private const double AppearTime = 0.6;
    private const double FlightTime = 1.2;

    private static readonly Sprite Halo = Drawn.Sprite(
        "Halo",
        s =>
        {
            s.Glow(0, 0, 260, Paints.Lemon.Light(0.5f));
            s.Flat(Forms.Star(0, 0, 190, 14, 0.78f).Rounded(6), Paints.Lemon.Light(0.3f));
            s.Flat(Forms.Disc(0, 0, 136), Paints.Linen);
        }
    );

    private readonly HubStage stage;

    public RocketPartFind(HubStage stage, Zone zone, SpeakingHost host, Buddy buddy)
    {
        this.stage = stage;
        var prize = stage.Picture("Rocket Part", Halo, 640, 400, SortingLayer.Foreground);
        var picture = RocketModel.PartOf((int)zone).Fitted(2.8f, 2.1f);
        new SceneObject("Picture", prize).Add(
            new SpriteRenderer { Sprite = picture, SortingLayer = SortingLayer.Foreground }
        );
        prize.Add(new Animator { States = new AnimationSet(PropMoves.Hover) });
        Part = stage.Touch(prize, Bounds.Around(Vector2.Zero, new(4)), new Touchable());
        prize.Active = Part.IsOn = false;

        // The part is switched on before the host speaks, so a tap need not wait for the line.
        // Shown is an init property, set after this constructor has run, and the lambda therefore
        // reads it only when the segment gets there.
        rocketPartAchievedJumpTime = stage
            .Script.Begin()
            .Wait(1)
            .Signal(Appear)
            .Sound(Sounds.Fanfare)
            .Signal(host.Celebrate)
            .Wait(AppearTime)
            .Signal(() => Part.IsOn = true)
            .Say(ZoneLines.PartFound, host)
            .Signal(() => Shown?.Invoke());
        var rocketPartTouchedJumpTime = stage
            .Script.Begin()
            .Signal(buddy.Celebrate)
            .Signal(host.Celebrate)
            .Say(ZoneLines.ToBaseCamp, host)
            .Signal(() => RocketPartJumpFinished(zone));
        Part.Touched = () => RocketPartTouched(rocketPartTouchedJumpTime);
    }

    public Touchable Part { get; }

    public Segment rocketPartAchievedJumpTime { get; }

    /// <summary>The host has finished announcing it.</summary>
    public Action? Shown { get; init; }

    public Action? Taken { get; init; }

    private void Appear()
    {
        (Part.Owner.Active, Part.Owner.Scale) = (true, Vector2.Zero);
        Part.Owner.ScaleTo(1, AppearTime).Ease(Ease.OutBack);
        Fx.ConfettiRain.InFront.PlayAt(new(0, Screen.Bounds.Max.Y));
    }

    /// <summary>
    /// Switching the part off first keeps a second tap from starting the flight again. Taken then
    /// lets the controller mark the child as leaving and switch off its props.
    /// </summary>
    private void RocketPartTouched(Segment rocketPartTouchedJumpTime)
    {
        Part.IsOn = false;
        Taken?.Invoke();
        stage.Audio.PlaySfxAudios(isCorrect: true);
        Fx.StarBurst.InFront.PlayAt(Part.Owner.Position);
        Part.Owner.MoveTo(Drawn.OnStage(680, 60), FlightTime).Ease(Ease.InBack);
        Part.Owner.ScaleTo(0, FlightTime).Ease(Ease.InBack);
        stage.Play(rocketPartTouchedJumpTime);
    }

    /// <summary>
    /// Follows the host's last line, so that line and not FlightTime decides when the visit ends.
    /// </summary>
    private void RocketPartJumpFinished(Zone zone)
    {
        stage.Timeline.Pause();
        journey.NavigateToTreehouseBasecamp((int)zone);
    }
}
