namespace Tembra.Games.Kit;

/// <summary>One game's scene, and its Spanish twin. A subclass says only what is particular to its game.</summary>
public abstract class GameRecipe(ExperianceGroup kind, int number, Setting setting, Lesson lesson) : SceneRecipe
{
    private const int GuidedIds = 10_000;
    private const int CheckUpIds = 20_000;
    private const int WelcomeIds = 30_000;

    private static readonly WeakCache<GameRecipe, IReadOnlyList<Round>> Adaptations = new();
    private static readonly WeakCache<GameRecipe, IReadOnlyList<Round>> Deals = new();

    public ExperianceGroup Kind => kind;
    public int Number => number;
    public Setting Setting => setting;
    public Lesson Lesson => lesson;
    public Language Language { get; private set; }

    public override string Name =>
        (Language == Language.Spanish ? "ESP_" : "")
        + kind switch
        {
            ExperianceGroup.EntryExit => "EE_",
            ExperianceGroup.GuidedPractice => "GP_",
            ExperianceGroup.WelcomeGame => "Welcome_",
            _ => "",
        }
        + $"Game_{number:000}";

    /// <summary>
    /// Unique across the kinds, since the play session passes over a game whose id equals the last one's.
    /// </summary>
    public int CurriculumId =>
        number
        + kind switch
        {
            ExperianceGroup.GuidedPractice => GuidedIds,
            ExperianceGroup.EntryExit => CheckUpIds,
            ExperianceGroup.WelcomeGame => WelcomeIds,
            _ => 0,
        };

    /// <summary>Always alike, and the very same objects while the game is on stage.</summary>
    public IReadOnlyList<Round> Rounds =>
        Adaptations.Find(this)
        ?? Adaptations.Keep(this, [.. Dealt.Select((round, index) => Adapted(round, index + 1))]);

    /// <summary>The picture that stands for the game on its door.</summary>
    public virtual Sprite Icon =>
        Lesson is StoryBook story ? story.Pages[0].Picture.Portrait
        : Rounds[0].Shown is [var subject, ..] ? subject
        : Rounds[0].Right[0].Picture;

    /// <summary>The game at a glance: its subject in its setting.</summary>
    public Sprite Poster => Posters.Of(this);

    /// <summary>The same in a square, for the window of a door.</summary>
    public Sprite DoorPicture => Posters.Square(this);

    public override IEnumerable<SceneRecipe> Variants => [this, Twin()];

    /// <summary>Who asks the questions: the host of the setting's world, unless the game needs another.</summary>
    protected internal virtual Character Host => setting.Host;

    /// <summary>What is going on here, in a sentence or two: it opens the game.</summary>
    protected internal abstract Line Story { get; }

    /// <summary>Closes the game, after the praise.</summary>
    protected internal virtual Line Farewell => Patter.Farewell(number);

    /// <summary>Five, unless the controller fixes the count.</summary>
    protected virtual int RoundCount => 5;

    public sealed override void Build()
    {
        var stage = new Stage(this);
        Build(stage);
        stage.Finish();
    }

    protected abstract void Build(Stage stage);

    /// <summary>The rounds as the lesson has them, before any was <see cref="Adapted"/>.</summary>
    protected IReadOnlyList<Round> Dealt =>
        Deals.Find(this) ?? Deals.Keep(this, lesson.Rounds(Language, RoundCount, number, Suits));

    /// <summary>
    /// For a controller that expects certain things in certain rounds: a round that does not suit is dealt anew.
    /// </summary>
    protected virtual bool Suits(Round round, int challenge) => true;

    /// <summary>For a controller that expects other answers or words in certain rounds than the lesson has.</summary>
    protected virtual Round Adapted(Round round, int challenge) => round;

    private GameRecipe Twin()
    {
        var twin = (GameRecipe)MemberwiseClone();
        twin.Language = Language.Spanish;
        return twin;
    }
}

/// <summary>Practice with help: the first round is a demonstration, and mistakes cost nothing.</summary>
public abstract class GuidedScene(int number, Setting setting, Lesson lesson)
    : GameRecipe(ExperianceGroup.GuidedPractice, number, setting, lesson);

/// <summary>A core game: a round counts only when it is answered without a mistake.</summary>
public abstract class ChallengeScene(int number, Setting setting, Lesson lesson)
    : GameRecipe(ExperianceGroup.CoreGame, number, setting, lesson);

/// <summary>A skill check-up: any answer ends its round, and the child is never told that it was wrong.</summary>
public abstract class CheckUpScene(int number, Setting setting, Lesson lesson)
    : GameRecipe(ExperianceGroup.EntryExit, number, setting, lesson);
