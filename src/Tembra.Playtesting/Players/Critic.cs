namespace Tembra.Playtesting.Players;

/// <summary>
/// Looks and listens while a game is played by its answer key, which would go on rightly whatever was shown or asked.
/// </summary>
internal sealed class Critic
{
    private const int GlanceWidth = 320;
    private const int GlanceHeight = 200;
    private const int CloseLook = 64;

    private static readonly HashSet<string> Bursts = [.. Fx.Rewards.Append(Fx.Sparkle).Select(burst => burst.Name)];

    private readonly Playtester tester;
    private readonly GameRecipe game;
    private readonly AnswerKey key;
    private readonly FootingCheck footing;
    private readonly TellingCheck telling;
    private readonly BundleCheck bundle;
    private readonly FlashCheck? flashes;
    private readonly BurstCheck? bursts;
    private readonly HashSet<Phrase> heard = [];
    private int heardRound;
    private int judgedRound;
    private bool hasSeenEnd;

    public Critic(Playtester tester, GameRecipe game, AnswerKey key)
    {
        (this.tester, this.game, this.key) = (tester, game, key);
        footing = new FootingCheck(key.Owner, game.Setting.Place);
        telling = new TellingCheck(tester, game, key);
        bundle = new BundleCheck(game);
        // A twin looks the same, and these checks take as long as the play itself.
        if (game.Language == Language.English)
            (flashes, bursts) = (new FlashCheck(tester.Host), new BurstCheck(tester.Host));
        AudioMixer.Current.Started += Listen;
    }

    /// <summary>What is wrong with the game as a whole, once it has been played.</summary>
    public string? FaultAtEnd => bundle.Fault ?? flashes?.Fault ?? bursts?.Fault;

    /// <summary>What is wrong with the game when a round is answered, if that move answers it.</summary>
    public string? FaultBefore(Move answer)
    {
        var round = tester.Course.ChallengeId;
        if (round == judgedRound)
            return null;
        judgedRound = round;
        Look();
        if (!IsSeen(answer.Thing))
            return $"waits for {answer.Thing.Name}, of which nothing can be seen";
        if ((telling.FaultBeforeAnswer ?? footing.Fault() ?? HidingBurst()) is { } fault)
            return fault;
        return key.Questions.TryGetValue(round, out var question)
            ? FaultOf(question, key.Questions.GetValueOrDefault(round - 1, Line.Empty), game.Rounds[round - 1], answer)
            : null;
    }

    public void SeeEnd()
    {
        if (!hasSeenEnd)
            Look();
        hasSeenEnd = true;
    }

    /// <summary>
    /// Whether the stage would look different without it. The area of a pile has no picture of its own.
    /// </summary>
    private static bool IsSeen(SceneObject thing)
    {
        if (thing.ScreenSpace || thing.GetAllInChildren<Renderer>().TrueForAll(picture => picture is FocusFrame))
            return true;
        var place = thing.GetInChildren<HitArea>()!.Bounds;
        return !Pixels(_ => true).SequenceEqual(Pixels(other => !other.IsWithin(thing)));

        byte[] Pixels(Func<SceneObject, bool> includes)
        {
            using var image = RenderTarget.CaptureWhere(place, CloseLook, CloseLook, includes);
            using var pixels = image.PeekPixels();
            return pixels.GetPixelSpan().ToArray();
        }
    }

    /// <summary>What waits to celebrate an answer must not pass in front of it. Stars that are won lie over all.</summary>
    private static string? HidingBurst() =>
        World
            .FindAll<ParticleEmitter>(includeInactive: true)
            .Find(burst =>
                burst.SortingLayer is > SortingLayer.Celebration and < SortingLayer.UI
                && Bursts.Contains(burst.Owner.Name)
                && burst.Owner.GetInParent<SortingGroup>() is null
            )
            is { } burst
            ? $"celebrates with {burst.Owner.Name} in front of what was learned"
            : null;

    /// <summary>What fails while it is drawn is logged, and so fails the run.</summary>
    private void Look() => tester.Host.Screenshot(GlanceWidth, GlanceHeight).Dispose();

    private void Listen(AudioSource source, AudioClip clip)
    {
        if (clip is not VoiceClip voice)
            return;
        bundle.Look();
        bundle.Hear(voice);

        // A game of one round may ask in its opening.
        if (heardRound > 0 && heardRound != tester.Course.ChallengeId)
            heard.Clear();
        heardRound = tester.Course.ChallengeId;
        heard.UnionWith(Phrase.Of(voice.Line, voice.Language));
    }

    /// <param name="last">The question before, of which nothing need be said again.</param>
    private string? FaultOf(Line question, Line last, Round lesson, Move answer)
    {
        if (Unheard(question).Except(Phrase.Of(last, game.Language)).FirstOrDefault() is { } unheard)
            return $"has not said \"{unheard.Text}\"";
        if (!Unheard(lesson.Question).Any())
            return WrongIn(answer, lesson) is { } wrong ? $"asks \"{lesson.Question}\" and takes the {wrong}" : null;

        // A scene may ask in its own words, but not in those of another round.
        return game.Rounds.FirstOrDefault(round => !Unheard(round.Question).Any()) is { } other
            ? $"asks \"{other.Question}\" and not \"{lesson.Question}\""
            : null;
    }

    private IEnumerable<Phrase> Unheard(Line line) => Phrase.Of(line, game.Language).Except(heard);

    /// <summary>What is dragged may be of any kind, as in sorting, but what is tapped has been asked for.</summary>
    private static Sprite? WrongIn(Move answer, Round lesson) =>
        answer.Way is null && !lesson.Right.Any(right => Shows(answer.Thing, right))
            ? lesson.Wrong.FirstOrDefault(wrong => Shows(answer.Thing, wrong))?.Picture
            : null;

    private static bool Shows(SceneObject thing, Choice choice) =>
        thing.GetAllInChildren<SpriteRenderer>().Exists(renderer => Sight.IsOf(renderer, choice.Picture));
}
