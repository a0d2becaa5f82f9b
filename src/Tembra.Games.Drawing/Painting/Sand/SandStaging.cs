namespace Tembra.Games.Drawing.Painting.Sand;

/// <summary>Stages the games that are drawn in the sand.</summary>
public static class SandStaging
{
    private const double CoverTime = 0.4;
    private const double MovingTime = 0.5;
    private const float WaveTime = 1.2f;

    /// <summary>Brisker than the reveal's own pace, since the numerals here are large.</summary>
    private const float HandSpeed = 3.4f;

    private static readonly Vector2 BesideGallery = new(-3.9f, -3);

    private static readonly Line WatchTheHand = new(
        "Watch how the number is written.",
        "Mira cómo se escribe el número."
    );

    /// <summary>Its front is at its pivot, and it reaches back across the whole stage.</summary>
    private static readonly Sprite Breaker = Drawn.Sprite(
        "breaking wave",
        s =>
        {
            const string Crest = "M-1300-90q110-70 220-20t220-30t220-40C-480-260-330-330-170-290C-60-262-20-180-40-120";
            s.Flat(
                Forms.Curve(Crest + "C-150-170-190 120 20 300Q-60 350-300 350H-1300Z"),
                new Ink(Palette.Sky).Dark(0.12f).Alpha(0.92f)
            );
            s.Line(Crest, Ink.White, 26);
            s.Flat(Forms.Puffs(-150, -280, 44, -90, -250, 46, -48, -196, 42, -40, -136, 36), Ink.White);
            s.Flat(Forms.Puffs(-150, 330, 34, -90, 322, 40, -30, 304, 38, 20, 300, 28), Ink.White);
            foreach (var (x, y) in ((int, int)[])[(-460, -90), (-800, 10), (-520, 110), (-1100, 130), (-840, 230)])
                s.Line(FormattableString.Invariant($"M{x} {y}q45-30 90 0t90 0"), Ink.White.Alpha(0.6f), 10);
        },
        Posture.Floats
    );

    /// <summary>
    /// Adds to a game of several drawings the opening with its large host, and the shells at the end.
    /// </summary>
    /// <param name="friend">Stands beside the host in the opening, and then looks on from behind the sand.</param>
    /// <param name="isBrought">The friend has the sand along in the opening, in its tray.</param>
    public static T InTheSand<T>(
        this Stage stage,
        Easel easel,
        Reminders reminders,
        Sprite friend,
        T game,
        OpportunityDrawingManager manager,
        StageScreenshotHandler finalCapture,
        bool isBrought = false
    )
        where T : SandController
    {
        var opening = new SceneObject("Opening");
        opening.Add(new SortingGroup { SortingLayer = SortingLayer.Foreground });
        var host = stage.Scene.Setting.Host.Create(
            new SceneObject("Host Front", opening) { Position = new(-1.6f, -3.5f), Scale = new(1.8f) }
        );
        (game.gameBG, game.HostFront, game.sandImageBG) = (
            stage.Scene.Setting.Build(opening),
            host.Owner,
            easel.Cover()
        );
        game.HostHelperFront = stage.Standing(friend, new(2.2f, -3.5f), 2.6f, opening).Animated(Motions.Breathe);
        if (isBrought)
            stage.Prop(easel.Surface.Whole(easel.Area.Size), new(5.6f, -2.2f), size: 3.8f, opening);
        var onlooker = stage
            .Prop(friend, new(-1.2f, 3.5f), size: 1.7f, parent: easel.Root, order: Easel.BehindSurface)
            .Animated(Motions.Breathe);
        (game.mouth_Host, game.mouth_HostUI) = (host.Mouth, stage.Cast.Host.Mouth);
        stage.Opportunities(easel, reminders, game, manager, finalCapture);

        reminders.PromptToDraw();
        stage
            .Intro.Before.Signal(() => game.ChangeMouthSprite(0), "the large host speaks")
            .Gesture(host, Gestures.Wave);
        stage.Intro.After.Fade(opening, 0).Wait(0.4);
        stage.Intro.End = game.IntroFinished;
        // As the sand gives way to the gallery, the friend is found beside it.
        stage
            .Ending.Before.Signal(() => onlooker.Reparent(stage.Backdrop), "stay for the gallery")
            .Move(onlooker, BesideGallery, MovingTime);
        stage.Ending.Before.Signal(game.ShowSeaShells);
        return game;
    }

    /// <summary>In each question a hand writes the numeral. Its dots stay behind, and the canvas opens.</summary>
    /// <returns>The dots of each round.</returns>
    public static SpriteRenderer[] RevealNumerals(
        this Stage stage,
        SandController game,
        Easel easel,
        SpriteRevealController numerals,
        Func<SpriteReveal> newReveal
    )
    {
        const double LookTime = 0.9;
        var guides = easel.Guides(alpha: 0);
        stage.Rig.Root.Add(numerals);
        foreach (var round in stage.Rounds)
        {
            var reveal = Numeral(stage, easel, Easel.FigureOf(round), newReveal());
            numerals.NumeralsGO.Add(reveal.Owner);
            round
                .Question.Speech.Say(round.Number == 1 ? WatchTheHand : Line.Empty)
                .Signal(numerals.RevealNumber)
                .Wait(reveal.Duration + LookTime)
                .Signal(numerals.HideNumber)
                .Signal(() => guides[round.Index].FadeTo(1, CoverTime), "show the dots")
                .Signal(game.EnableBrushInputOnCanvas)
                .Say(Patter.YourTurn);
        }
        return guides;
    }

    /// <summary>After each drawing a wave rolls in over the sand. Call it before <see cref="SmoothSand"/>.</summary>
    public static void WashOver(this Stage stage, Easel easel, MoveAndBack wave)
    {
        var water = stage.Prop(Breaker, new Vector2(-9, easel.Area.Center.Y + 0.2f), order: 20);
        (wave.targetPosition, wave.moveDuration) = (water.Position with { X = easel.Area.Max.X + 1.2f }, WaveTime);
        water.Add(wave);
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Wave)
            .Signal(wave.StartWaveMovement)
            .Wait(WaveTime - CoverTime);
    }

    /// <summary>After each drawing the sand is smoothed, and that round's dots go with it.</summary>
    public static void SmoothSand(this Stage stage, SandController game, SpriteRenderer[] guides)
    {
        foreach (var round in stage.Rounds)
            round
                .Correct.After.Signal(game.ClearSandPostGreenButtonClick)
                .Wait(CoverTime)
                .Hide(guides[round.Index].Owner)
                .Wait(CoverTime);
    }

    private static SpriteReveal Numeral(Stage stage, Easel easel, Figure figure, SpriteReveal reveal)
    {
        var numeral = new SceneObject($"Numeral {figure.Name}", easel.Root).Hidden();
        reveal.strokes = [.. easel.Strokes(figure).Select(stroke => BezierPath.Through(stroke.Way!()))];
        reveal.numberImage = numeral.Add(new RevealedNumber(easel.Area.Size) { Color = easel.Surface.Line, Order = 2 });
        reveal.handSprite = stage.Prop(Controls.PointingHand, easel.Area.Center, parent: numeral, order: 25).Picture();
        (reveal.poof, reveal.audioSource, reveal.speed) = (
            new Poof(size: 0.7f),
            numeral.Add(new AudioSource()),
            HandSpeed
        );
        return numeral.Add(reveal);
    }
}
