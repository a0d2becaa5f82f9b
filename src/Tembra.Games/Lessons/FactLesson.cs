namespace Tembra.Games.Lessons;

/// <summary>A lesson that is a list of facts.</summary>
public abstract class FactLesson(Strand strand, int level) : Lesson(strand, level)
{
    /// <summary>From easy to hard.</summary>
    protected abstract IReadOnlyList<Fact> Facts { get; }

    /// <summary>Whether the facts are asked in their order, each level starting at another.</summary>
    protected virtual bool IsStory => false;

    protected sealed override Round MakeRound(Dealer dealer)
    {
        var fact = IsStory ? Facts[(Level - 1 + dealer.Index) % Facts.Count] : dealer.Rising(Share(Facts));
        return new()
        {
            Question = fact.Question,
            Hint = fact.Clue,
            Explanation = fact.Explanation,
            Reminder = Remind(fact),
            Shown = fact.About is { } about ? [about] : [],
            Told = fact.Told,
            Answered = fact.Answered,
            Passage = fact.Passage,
            Right = [ChoiceOf(fact.Right)],
            Wrong = [.. dealer.Some(fact.Wrong).Select(ChoiceOf)],
        };
    }

    protected virtual Choice ChoiceOf(Thing thing) => Choices.Of(thing);

    /// <summary>Asks again before the clue, which would else be heard as said of the wrong answer.</summary>
    protected virtual Line Remind(Fact fact) => fact.Question + fact.Clue;
}
