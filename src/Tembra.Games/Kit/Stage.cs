using Tembra.Art.Furnishings;

namespace Tembra.Games.Kit;

/// <summary>
/// A game's scene while it is being built. Backdrop, cast, rounds and a script that speaks the lesson are there from
/// the start; the scene adds its controller, its options and whatever else is its own.
/// </summary>
public sealed class Stage
{
    private readonly Dresser dresser;
    private ChallengeController? controller;

    internal Stage(GameRecipe scene)
    {
        Scene = scene;
        Backdrop = scene.Setting.WithoutLookalikes(scene.Rounds.SelectMany(PicturesIn)).Build();
        Rig = new GameRig(scene.Setting.Music);
        Rules = HouseRules.For(scene);
        Effects = HouseRules.Effects<VisualEffetManager>(Rules);
        Cast = new Cast(scene.Host, Rules, dives: scene.Setting.IsUnderWater);
        Play = new SceneObject("Play");
        Script = new Script(Rig, scene.Language);
        Opening = Script.Section("opening");
        Intro = Script.Section("intro");
        Ending = Script.Section("ending");
        Ending.Before.ComeInTurn = true;
        Rounds = [.. scene.Rounds.Select((round, index) => new StagedRound(this, round, index + 1))];
        dresser = Play.Add(new Dresser { Rounds = Rounds });
        Key = Play.Add(new AnswerKey { Rounds = [.. Rounds.Select(round => round.Turns)] });
    }

    public GameRecipe Scene { get; }
    public Language Language => Scene.Language;

    /// <summary>What things stand, lie and are gathered on in this place.</summary>
    public Furniture Furniture => Scene.Setting.Furniture;

    public SceneObject Backdrop { get; }
    public GameRig Rig { get; }
    public Cast Cast { get; }

    /// <summary>The rules, set for this kind of game. A scene changes what its controller needs.</summary>
    public GameData Rules { get; }

    /// <summary>What fades when. A scene changes what its controller needs.</summary>
    public VisualEffetManager Effects { get; private set; }

    /// <summary>The parent of everything that the child plays with.</summary>
    public SceneObject Play { get; }

    public Script Script { get; }

    /// <summary>
    /// Tells the story among the things of round 1, before its question. With an end of its own, or something for the
    /// child to do, it comes before that round opens, and so it does where a scene sets <c>End =
    /// game.IntroFinished</c>, since the intro has things of its own.
    /// </summary>
    public Section Intro { get; }
    public Section Ending { get; }
    public IReadOnlyList<StagedRound> Rounds { get; }

    /// <summary>How the game is played and what its rules then give.</summary>
    public AnswerKey Key { get; }

    /// <summary>
    /// Tells the child how to answer, at their first turn. The options choose one for tapping or dragging.
    /// </summary>
    public Line? HowToPlay { get; set; }

    /// <summary>
    /// The signal that shows the options of each question, in place of a fade as the challenge starts. Guided games have
    /// one anyway.
    /// </summary>
    public Action? RevealOptions { get; set; }

    /// <summary>
    /// Follows the last round in place of the ending, for a game that has more to ask and then goes there itself.
    /// </summary>
    public Section? Encore { get; set; }

    /// <summary>
    /// Ends the game for a child who leaves the ending waiting. Unless a scene says so, the ending itself does.
    /// </summary>
    public Section? Farewell { get; set; }

    /// <summary>Null for what most games end with: all but the last question and its answers.</summary>
    internal Kept? KeptForEnding { get; private set; }

    /// <summary>The pictures of the buttons by which a child hands in what it has done.</summary>
    public List<SpriteRenderer> GreenPictures { get; } = [];

    /// <summary>What only holds other things, and leaves for the ending if they do.</summary>
    internal HashSet<SceneObject> Supports { get; } = [];

    /// <summary>What lies over an answer, and fades to show it.</summary>
    internal HashSet<SceneObject> Veils { get; } = [];

    /// <summary>In which the options come, one after another.</summary>
    internal OptionArrival.Queue Arrivals { get; } = new();

    /// <summary>Those who come back for the ending, apart from the play.</summary>
    internal List<SceneObject> Reunions { get; } = [];

    /// <summary>
    /// Whether the kit tells the child when its first round begins. A scene that plays on for a while says it itself.
    /// </summary>
    public bool AnnouncesTurn { get; set; } = true;

    /// <summary>
    /// Whether the hand shows round 1's moves. Unless a scene says so, it does where the game answers itself.
    /// </summary>
    public bool? Demonstrates { get; set; }

    /// <summary>For a game with a game controller of its own. Give it <see cref="Rules"/>.</summary>
    public GameController? Director { get; set; }

    /// <summary>For a game with an option view of its own.</summary>
    public ChallengeView? View { get; set; }

    /// <summary>Replaced by a game with keyboard rules of its own.</summary>
    public KeyboardAccessibilityManagerGenericScript Keyboard { get; set; } = new StageKeyboard();

    /// <summary>The controller, once the scene has given it.</summary>
    public ChallengeController Game =>
        controller ?? throw new InvalidOperationException($"{Scene.Name} has not called {nameof(Controller)} yet.");

    internal ChallengeController? GameOrNull => controller;
    internal bool RunsOwnLoop => Director is LoopGameController;
    internal IGameCourse Course => Director as IGameCourse ?? Game;
    internal Section Opening { get; }
    internal bool HasPlacedSubjects { get; set; }

    public T Controller<T>(T game)
        where T : ChallengeController
    {
        controller = game;
        return game;
    }

    /// <summary>
    /// In place of <see cref="Controller"/>, for a game that runs its own loop. Its scene gives an
    /// <see cref="Section.End"/> to the intro and to each round section that it uses; the others are left out.
    /// </summary>
    public T Loop<T>(T game)
        where T : LoopGameController
    {
        (Director, Keyboard) = (game, new LoopKeyboard(game));
        return game;
    }

    /// <summary>For a game with an effects manager of its own. Call it before changing <see cref="Effects"/>.</summary>
    public T UseEffects<T>()
        where T : VisualEffetManager, new() => (T)(Effects = HouseRules.Effects<T>(Rules));

    /// <summary>Unless a scene says this, the last question goes with its answers, and the rest stays.</summary>
    public void EndsWith(Kept kept)
    {
        KeptForEnding = kept;
        Rounds[^1].Stays |= kept is Kept.Question or Kept.LastRound;
        Rounds[^1].Data.keepsOptions = kept == Kept.LastRound;
    }

    /// <summary>A line as a clip, for a controller that speaks by itself.</summary>
    public VoiceClip Clip(Line line) => Voice.Clip(line, Language);

    /// <summary>Something from each round, in order: <c>stage.Each(round => round.Correct.Start)</c>.</summary>
    public T[] Each<T>(Func<StagedRound, T> pick) => [.. Rounds.Select(pick)];

    /// <summary>The same section of every round, to add the same steps to all.</summary>
    public Steps Every(Func<StagedRound, Steps> pick) => Steps.Together(Rounds.Select(pick));

    private static IEnumerable<Sprite> PicturesIn(Round round) =>
        [.. round.Shown, .. round.Right.Concat(round.Wrong).Select(choice => choice.Picture)];

    internal void Finish()
    {
        if (!HasPlacedSubjects)
            this.Subjects();
        controller?.challengeInfoHolder = [.. Rounds.Select(round => round.Data)];
        controller?.answerGuide = Play.Add(new AnswerGuide(Rounds));
        Director ??= new GameController { gameData = Rules };
        Rules.shouldSkipAfter3WrongAns = controller?.PlayRules.ThirdWrongAnswer is not null;

        var guided = Course as GuidedController;
        if (guided is not null)
            Equip(guided);
        if (RevealOptions is not null)
            Effects.shouldOptionsFadeInOnStart = false;
        var demonstrates = Demonstrates ?? guided is { PlayRules.Demonstration: not Demonstration.None };
        new Storyboard(this, demonstrates ? guided?.DemonstratedChallenges ?? 1 : 0).Write();
        Play.Add(new HelpingHand(this));
        Play.Add(new Handovers());
        Play.Add(new SoftChanges());
        if (RunsOwnLoop)
            Script.DropUnended();
        Script.LayOut();

        Rig.Assemble(Director, controller, Effects, Cast.Opener.Mouth, View);
        if (Rules.IsCheckUp)
            Rig.Root.Require<AudioManager>().wrongAnswerAudio = Sounds.Pop;
        Fixtures.AddToGame();
        if (World.FindAll<RewardPlayer>(includeInactive: true).Count == 0)
            Fixtures.Rewards();
        FittingRewards.Choose(Scene.Rounds.SelectMany(PicturesIn));
        CaptionRig.Add();
        KeyboardStaging.AddTo(this);
        dresser.Game = Course;
        Cast.StayBelow(GreenPictures);
        Legroom.Make(this);
        PlateOptions();
        Footing.CastShadows(this);
        Alive.WakeAll(this);
        Play.Add(new Onlookers());
        BurstSurfaces.Prepare(this);
        OptionArrival.BringOwn(this);
        PulledAnswer.Allow(this);
        CountedAnswers.Allow(this);
        ClearSky();
    }

    /// <summary>
    /// A wrong answer that is dimmed looks pale, and what lies behind it does not run through it. A right one may lie
    /// on a clearer picture of itself. Until the child may answer, and throughout a check-up, all look alike.
    /// </summary>
    private void PlateOptions()
    {
        var plates = Rounds
            .SelectMany(round => round.Options)
            .SelectMany(option => option.Record.FadingSprites())
            .Where(picture => picture.Get<PalePlate>() is null && !Veils.Contains(picture.Owner))
            .Distinct()
            .ToDictionary(picture => picture, picture => picture.Owner.OnPlate().Require<PalePlate>());
        foreach (var round in Rounds)
        foreach (var option in round.Options)
        foreach (var picture in option.Record.FadingSprites())
            if (plates.TryGetValue(picture, out var plate))
                round.Prepare(() =>
                {
                    (plate.Enabled, plate.Setting) = (true, Scene.Setting);
                    plate.IsInTheWay = option.IsRight && !Rules.IsCheckUp ? IsAsked : null;
                });

        bool IsAsked() => Course.AwaitsAnswer || Course.IsChallengeOver;
    }

    /// <summary>Where clouds carry answers or dreams, none drifts by that could be taken for one.</summary>
    private void ClearSky()
    {
        var shown = Play.GetAllInChildren<SpriteRenderer>(includeInactive: true)
            .Select(picture => picture.Sprite)
            .Concat(Rounds.SelectMany(round => round.Options).Select(option => option.Look?.Whole));
        if (!shown.Any(picture => picture?.Name.Contains(Holders.Cloud.Sprite.Name) is true))
            return;
        foreach (var cloud in Backdrop.Children.Where(ornament => ornament.Name == Pictures.Cloud.Sprite.Name))
            cloud.Active = false;
    }

    /// <summary>What every guided game has, unless its scene has chosen otherwise.</summary>
    private void Equip(GuidedController game)
    {
        game.sparkle ??= Fx.Sparkle.Create();
        game.firstMoutResolver ??= Cast.Guest.Mouth;
        game.secondMoutResolver ??= Cast.Host.Mouth;
        RevealOptions ??= game.FadeInAllOptions;

        var demonstrated = game.PlayRules.DemoOption ?? Rounds[0].Options.FindIndex(option => option.IsRight);
        if (Rounds[0].Options.ElementAtOrDefault(demonstrated) is { IsRight: false })
            throw new InvalidOperationException($"{Scene.Name} demonstrates option {demonstrated}, which is wrong.");
        game.demoAnswerId = Math.Max(0, demonstrated);
    }
}
