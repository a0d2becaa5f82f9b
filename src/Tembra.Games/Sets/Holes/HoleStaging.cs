namespace Tembra.Games.Sets.Holes;

/// <summary>What the scenes with a row of holes share.</summary>
internal static class HoleStaging
{
    private static readonly AnimationClip Puffing = new AnimationClip("puff", 0.15f, ClipEnd.Hold)
        .Scale("", (0, 0.6f), (0.15f, 1.3f))
        .Fade("", (0.05f, 0.9f), (0.15f, 0));

    public static SceneObject PoofTemplate(this Stage stage)
    {
        var poof = stage.Prop(Specks.Puff, Vector2.Zero, size: 1.6f, order: 30).Hidden();
        poof.Add(new Animator { States = new AnimationSet(Puffing) });
        return poof;
    }

    /// <param name="scale">Of a copy's picture, beside the option that it is made from.</param>
    public static SceneObject CopyTemplate(this Stage stage, PlacedCopy input, float scale)
    {
        var copy = new SceneObject("Copy", stage.Play).Hidden();
        copy.Add(new SortingGroup());
        copy.Add(new TransformAnimation { speed = 14 });
        var picture = stage.Prop(Choices.Gap, copy.Position, parent: copy).AsFigure();
        picture.Scale = new Vector2(scale);
        picture.Add(input);
        return copy;
    }

    /// <summary>So narrow that a copy, which is as wide as the holes are apart, never touches two.</summary>
    public static SceneObject TakingCopies(this SceneObject hole)
    {
        hole.Add(new BoxCollider { Size = new(0.1f, 1.4f), TakesPointer = false });
        return hole;
    }

    public static Thing[] Row(this StagedRound round) => [.. round.Lesson.Quantities.Select(piece => piece.Thing)];

    /// <summary>
    /// Offers each kind of piece once, side by side, and returns for every hole the option that belongs in it.
    /// </summary>
    public static StagedOption[] OfferKinds(
        this Stage stage,
        StagedRound round,
        Layout layout,
        Func<InteractionManager> input,
        float size
    )
    {
        Thing[] kinds = [.. round.Row().Distinct()];
        foreach (var (kind, at) in kinds.Zip(layout.Places(kinds.Length, round.Index)))
        {
            var source = stage.Prop(kind, at, size, round.Group).Unseen().AsOption(input()).Hidden();
            round.Offer(source, Choices.Of(kind), isRight: true);
        }
        return [.. round.Row().Select(kind => round.Options[Array.IndexOf(kinds, kind)])];
    }

    /// <summary>The move that fills a hole with another kind than the right one.</summary>
    public static Move Misplacing(this StagedRound round, StagedOption right, SceneObject hole) =>
        Move.Drag(round.Options.First(option => option != right).Object, hole);

    /// <summary>A guided game of these has no demonstration.</summary>
    public static void SetsRulesForHoles(this Stage stage)
    {
        (stage.Rules.gameType, stage.Rules.isFirstOppTutorial) = (GameCategory.DragDrop, false);
        stage.NeedsOneAnswer();
        foreach (var round in stage.Rounds)
            round.Skip.Speech.Reword(round.Lesson.Hint);
    }
}
