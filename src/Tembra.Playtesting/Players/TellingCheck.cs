namespace Tembra.Playtesting.Players;

/// <summary>
/// Sees to it that words and pictures go together: the story is told among the things of the first question, and what
/// compares is said beside what it compares.
/// </summary>
internal sealed class TellingCheck
{
    /// <summary>What may come between story and question, unless the child has something else to do first.</summary>
    private static readonly Line[] Cues = [Patter.WatchMe, Patter.TapIt, Patter.DragIt];

    private readonly Playtester tester;
    private readonly GameRecipe game;
    private readonly AnswerKey key;
    private HashSet<Sprite>? inStory;
    private bool isTold;
    private bool isAsked;

    public TellingCheck(Playtester tester, GameRecipe game, AnswerKey key)
    {
        (this.tester, this.game, this.key) = (tester, game, key);
        _ = new Listener(tester.Host, (clip, _) => Look(clip.Line));
    }

    /// <summary>What a child was told of that it could not see, if anything.</summary>
    public string? Fault { get; private set; }

    /// <summary>What is wrong if a round is answered now.</summary>
    public string? FaultBeforeAnswer =>
        Fault ?? (isTold || key.Story.IsEmpty ? null : "is played before its story is told");

    private void Look(Line said)
    {
        var round = tester.Course.ChallengeId;
        if (Says(said, key.Story) && !isAsked)
        {
            isTold = true;
            if (round == 1)
                inStory = ThingsInView();
        }
        else if (round == 1 && !isAsked && !Cues.Contains(said))
        {
            isAsked = true;
            if (
                inStory is { Count: 0 }
                && !key.HidesItsThings
                && Says(said, game.Rounds[0].Question)
                && ThingsInView().FirstOrDefault() is { } late
            )
                Fault ??= $"tells its story over an empty stage, and brings {late.Name} only then";
        }
        else if (
            game.Rounds.ElementAtOrDefault(round - 1) is { Compares: true } lesson
            && Says(said, lesson.Explanation)
        )
            CheckComparison(lesson);
    }

    private void CheckComparison(Round lesson)
    {
        if (
            tester.Course is ChallengeController { HasAllCorrectAnswers: true } course
            && course.Options.Where(option => !option.IsCorrect).ToList() is { Count: > 0 } others
            && !others.Exists(Sight.IsGlimpsed)
        )
            Fault ??= $"says \"{lesson.Explanation}\" beside nothing else";
    }

    private HashSet<Sprite> ThingsInView()
    {
        var (lesson, pictures) = (game.Rounds[0], Sight.Pictures());
        return
        [
            .. lesson
                .Shown.Concat(lesson.Right.Concat(lesson.Wrong).Select(choice => choice.Picture))
                .Where(thing => pictures.Exists(picture => Sight.IsOf(picture, thing))),
        ];
    }

    private bool Says(Line said, Line line) =>
        Phrase.Of(said, game.Language).Intersect(Phrase.Of(line, game.Language)).Any();
}
