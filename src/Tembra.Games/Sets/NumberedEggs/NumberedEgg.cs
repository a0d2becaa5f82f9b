namespace Tembra.Games.Sets.NumberedEggs;

/// <summary>An egg with a number on it. One digit is as large as each of two.</summary>
public static class NumberedEgg
{
    private static readonly float Scale = Holders.Egg.ScaleToFit(Lettering.Of(20));

    public static Sprite With(Sprite number) => Mounting.Compose(Holders.Egg, number, Scale, Holders.Egg.FaceCenter);

    /// <summary>The round's eggs, with those that were missing in their places.</summary>
    public static Sprite[] Row(StagedRound round)
    {
        var missing = new Queue<Choice>(round.Lesson.Right);
        return
        [
            .. round.Lesson.Shown.Select(number => With(number == Choices.Gap ? missing.Dequeue().Picture : number)),
        ];
    }
}
