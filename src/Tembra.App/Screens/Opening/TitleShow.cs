/*
 * Builds the title artwork and plays it from a single timeline. OnCreate sets up the meadow, the
 * logo and the hosts, and puts their entrances, waves and sounds on tracks at fixed seconds, while
 * an animation track widens the camera. The local PopUp gives the logo and each host the same kind
 * of entrance. The main camera is changed by this, so OnDestroy sets it back.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Effects;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;
using Tembra.Art.Speech;
using Tembra.Art.Theme;

namespace Tembra.App.Screens.Opening;

/// <summary>
/// The title animation: the camera draws back over a meadow, the name pops up and the hosts hop in and wave.
/// </summary>
internal sealed class TitleShow : Component
{
    private const float CloseUp = 3.6f;
    private const float WholeStage = 5;
    private const float PullBackSeconds = 1.8f;
    private const double LogoAt = 0.2;
    private const double FirstHostAt = 0.7;
    private const double BetweenHosts = 0.16;
    private const double GreetingAt = 2;
    private const float HostScale = 0.92f;

    private static readonly Line Greeting = new(
        "Welcome to Tembra! Touch to play.",
        "¡Bienvenidos a Tembra! Toca para jugar."
    );

    /// <summary>In the order of their entrances, with the stage pixel between their feet.</summary>
    private static readonly (Character Host, float X, float Y)[] Cast =
    [
        (Character.Zuvo, 640, 650),
        (Character.Sovi, 465, 636),
        (Character.Borro, 815, 636),
        (Character.Tazlo, 290, 660),
        (Character.Qaro, 990, 660),
        (Character.DrPlimbo, 115, 700),
        (Character.Wrenli, 1165, 700),
    ];

    private Camera? camera;

    /// <summary>
    /// Exists before OnCreate runs, so that the title screen can set its volume. Voice and effects
    /// all play through it.
    /// </summary>
    public AudioSource Sound { get; } = new();

    protected override void OnCreate()
    {
        var stage = new SceneObject("Title Artwork", Owner);
        Setting.Meadow.Build(stage);
        camera = Camera.Main;

        var director = new TimelinePlayer { PlaysOnStart = true };
        var (sounds, signals) = (director.Add(new AudioTrack(Owner.Add(Sound))), director.Add(new SignalTrack()));
        // Half the visible height grows from 3.6 to 5 in 1.8 seconds, and Hold keeps the last
        // value afterwards.
        var pullBack = new AnimationClip("pull back", PullBackSeconds, ClipEnd.Hold).Drive(
            "",
            (lens, height) => lens.Require<Camera>().HalfHeight = height,
            (0, CloseUp),
            (PullBackSeconds, WholeStage)
        );
        director.Add(new AnimationTrack(camera.Owner)).Add(0, pullBack);

        var logo = new SceneObject("Logo", stage) { Position = Drawn.OnStage(640, 200) };
        logo.Add(new SpriteRenderer { Sprite = Brand.Logo, SortingLayer = SortingLayer.Foreground });
        PopUp(logo, 1.25f, LogoAt, Sounds.Sparkle);
        signals.Add(LogoAt, () => Fx.Sparkle.InFront.PlayAt(logo.Position));

        foreach (var (turn, (host, x, y)) in Cast.Index())
        {
            var rig = host.Create(stage);
            rig.Owner.Position = Drawn.OnStage(x, y);
            // With seven hosts, entrances run from 0.7 to 0.7 + 6 * 0.16 = 1.66 seconds. Each wave
            // follows 1.3 seconds after its host's entrance, well after the 0.45 seconds of
            // growing.
            PopUp(rig.Owner, HostScale, FirstHostAt + turn * BetweenHosts, Sounds.Pop);
            signals.Add(GreetingAt + turn * BetweenHosts, () => rig.Animator.SetTrigger(Gestures.Wave));
        }

        sounds.Add(GreetingAt, Voice.Clip(Greeting, Language.English));
        // Added last, when all tracks are filled, because the player starts by itself.
        Owner.Add(director);

        void PopUp(SceneObject thing, float size, double at, AudioClip sound)
        {
            // Zero scale hides the thing until its signal comes.
            thing.Scale = Vector2.Zero;
            signals.Add(at, () => thing.ScaleTo(size, 0.45).Ease(Ease.OutBack));
            sounds.Add(at, sound, volume: 0.5f);
        }
    }

    /// <summary>
    /// Leaving during the pull-back would otherwise keep the view too close for the next screen.
    /// </summary>
    protected override void OnDestroy() => camera?.HalfHeight = WholeStage;
}
