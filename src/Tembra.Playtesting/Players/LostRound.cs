namespace Tembra.Playtesting.Players;

/// <summary>
/// Watches how a round ends that the child has lost: the answer is to be seen beside its question until it has been
/// explained, and the next round is to open as after a right answer.
/// </summary>
internal sealed class LostRound
{
    private const float Bright = 0.9f;
    private const float Paler = 0.15f;
    private const double ShortestLook = 1.5;
    private const double LongestStill = 4;
    private const double Settling = 1;

    private readonly Playtester tester;
    private readonly int round;
    private readonly Round lesson;
    private readonly double start = Clock.RealTime;
    private readonly HashSet<string> heardBefore;
    private readonly List<Turn> roundsMoves;
    private readonly Dictionary<Sprite, double> gone = [];

    /// <summary>What the question is about, and where it was seen as the round was lost.</summary>
    private readonly List<(Sprite Shown, SpriteRenderer Picture)> subjects;
    private readonly bool hadAnswerInView;
    private readonly List<string> faults = [];
    private double explainedUntil = Clock.RealTime;
    private double lastMove = Clock.RealTime;
    private double lastLook = Clock.RealTime;
    private bool isExplained;
    private double answerSeen;
    private double wrongAsBright;
    private string? wrongOne;
    private Vector2 places;

    /// <param name="heard">What has been said in the round so far.</param>
    public LostRound(Playtester tester, Round lesson, IEnumerable<string> heard)
    {
        (this.tester, this.lesson, heardBefore) = (tester, lesson, [.. heard]);
        round = tester.Course.ChallengeId;
        roundsMoves = World.Find<AnswerKey>()!.Rounds[round - 1];
        var inView = Sight.Pictures();
        subjects =
        [
            .. from shown in lesson.Shown
            from picture in inView.Where(picture => Sight.IsOf(picture, shown)).Take(1)
            select (shown, picture),
        ];
        hadAnswerInView = inView.Exists(picture => lesson.Right.Any(right => Sight.IsOf(picture, right.Picture)));
        AudioMixer.Current.Started += Listen;
    }

    private bool IsUnderWay => !tester.IsOver && !tester.IsEnding && tester.Course.ChallengeId == round;

    /// <summary>An option that cannot be touched is part of the question.</summary>
    private static IEnumerable<OptionDataContainer> Options =>
        (World.Find<ChallengeController>()?.Options ?? []).Where(option =>
            option.interactionObject.Get<Collider>() is not null
        );

    /// <summary>How brightly each option of the present round is seen.</summary>
    public static List<float> Brightness() => [.. Options.Select(Sight.BrightnessOf)];

    /// <summary>Where nothing does, the round after the lost one may be over before a child looks up.</summary>
    private static bool RemindsIdleChild => World.Find<ChallengeController>()?.PlayRules.RemindsIdleChild != false;

    /// <summary>Called in every frame until the next round.</summary>
    public void Look()
    {
        if (!IsUnderWay)
            return;
        var (now, pictures, seconds) = (Clock.RealTime, Sight.Pictures(), Clock.RealTime - lastLook);
        lastLook = now;
        // What is pale for a moment comes back, and what is carried to its place is seen there in another picture of
        // it.
        foreach (var (shown, first) in subjects)
            if (pictures.Exists(picture => picture == first || Sight.IsOf(picture, shown)))
                gone.Remove(shown);
            else
                gone.TryAdd(shown, now);
        if (pictures.Exists(picture => lesson.Right.Any(right => Sight.IsOf(picture, right.Picture))))
            answerSeen += seconds;
        // A scene may keep all options in view, where those that stay are part of the answer.
        if (
            now - start > Settling
            && World.Find<VisualEffetManager>()?.shouldAllOptionsFadeInSkip == true
            && Options.FirstOrDefault(option => IsWrong(option) && Sight.BrightnessOf(option) > Bright) is { } wrong
        )
            (wrongAsBright, wrongOne) = (wrongAsBright + seconds, wrong.interactionObject.Name);

        var sum = pictures.Aggregate(Vector2.Zero, (total, picture) => total + picture.Owner.Position);
        if (sum != places || now < explainedUntil)
            lastMove = now;
        places = sum;
        if (now - lastMove > LongestStill)
        {
            Report("stood still and silent for 4 s");
            lastMove = double.PositiveInfinity;
        }
    }

    /// <summary>What a parent beside the child would have minded.</summary>
    public IEnumerable<string> Faults()
    {
        AudioMixer.Current.Started -= Listen;
        var end = Math.Max(explainedUntil, start + ShortestLook);
        if (
            World.Find<AnswerKey>() is { ReplacesWhatIsAsked: false }
            && gone.Where(entry => entry.Value < end - Settling / 2).Select(entry => entry.Key).FirstOrDefault()
                is { } lost
        )
            Report($"took {lost.Name} away before the answer was explained");
        if (!isExplained)
            Report("said nothing");
        if (hadAnswerInView && answerSeen < ShortestLook)
            Report($"showed the answer for {answerSeen:0.0} s");
        if (hadAnswerInView && wrongAsBright > ShortestLook)
            Report($"left {wrongOne} as bright as the answer");
        // A game may play its rounds in an order of its own.
        var hasHadNext = tester.Record.oppProgress.Exists(challenge => challenge.ChallangeID == round + 1);
        if (
            RemindsIdleChild
            && !hasHadNext
            && !tester.IsOver
            && !tester.IsEnding
            && tester.Course.ChallengeId > round + 1
        )
            Report($"went on to challenge {tester.Course.ChallengeId}");
        return faults;
    }

    /// <summary>Compares how the next round opens with how it does for a child who has lost none.</summary>
    public static string? FaultOfOpening(IReadOnlyList<float> usual) =>
        Brightness()
            .Zip(usual)
            .Index()
            .Where(entry => entry.Item.First < entry.Item.Second - Paler)
            .Select(entry =>
                $"opened the next round with option {entry.Index + 1} at {entry.Item.First:0.0} and not {entry.Item.Second:0.0}"
            )
            .FirstOrDefault();

    private void Report(string what) => faults.Add($"{what} after challenge {round} was lost");

    private void Listen(AudioSource source, AudioClip clip)
    {
        if (clip is not VoiceClip || !IsUnderWay)
            return;
        (isExplained, explainedUntil) = (true, Clock.RealTime + clip.Length);
        if (
            heardBefore.Contains(clip.Name)
            && Phrase.Of(lesson.Question, Language.English).Any(phrase => phrase.Text == clip.Name)
        )
            Report($"went on asking \"{clip.Name}\"");
    }

    /// <summary>Where everything has its place, as in sorting, each thing belongs to the answer.</summary>
    private bool IsWrong(OptionDataContainer option) =>
        !option.IsCorrect && !roundsMoves.Exists(turn => turn.Right.Thing == option.interactionObject);
}
