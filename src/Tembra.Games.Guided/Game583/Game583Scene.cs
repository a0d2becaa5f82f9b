using Tembra.Games.Sets.HandLed;
using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Guided.Game583;

/// <summary>On the beach, the child picks the pail that belongs with a group, and a sandcastle grows.</summary>
public sealed class Game583Scene() : GuidedScene(583, Setting.Beach.Without("sandcastle"), new Sorting(level: 2))
{
    /// <summary>The whole child.</summary>
    private static readonly Bounds Body = Bounds.Around(new(6.6f, -2.4f), new(1.7f, 3.2f));

    /// <summary>The child's shirt, trousers and shoes.</summary>
    private static readonly Bounds Clothes = Bounds.Around(new(6.6f, -3.2f), new(1.3f, 1.8f));

    /// <summary>The host wears a big one in her hair, and smaller ones around her neck.</summary>
    private static readonly Bounds[] Flowers =
    [
        Bounds.Around(new(-7.05f, -0.95f), new(1.1f, 1)),
        Bounds.Around(new(-6.45f, -2.45f), new(0.8f, 0.4f)),
    ];

    public override Sprite Icon => Pictures.Sandcastle;

    protected override Line Story =>
        new(
            "Find the right pails, and our sandcastle will grow!",
            "¡Encuentra las cubetas y nuestro castillo crecerá!"
        );

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameProps.Pail,
            new() { Size = new(2.4f), Layout = Layout.Row(-3.8f, width: 7.8f, x: 1.3f) with { Anchor = 0 } }
        );
        var game = stage.Controller(new Override_GP_Game_583_ChallengeController());
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);
        stage.Subjects(new() { Area = new(new(-2.6f, 1.3f), new(5.2f, 3.7f)) });
        // What goes with the group may be put beside it, or under it.
        stage.TakesAnswers(stage.EmptyPlace(new Vector2(1.3f, 1.8f), 750, 360));
        var castle = stage.Standing(Pictures.Sandcastle, new Vector2(-3.9f, -2.4f), size: 2.8f);
        stage.Grows(castle, Sounds.Thud);
        stage.Ending.Before.Move(castle, new Vector2(0, -1.5f), seconds: 0.7);
        foreach (var round in stage.Rounds)
            if (round.Lesson.Right[0].Value is Thing answer && WhereCastHas(answer) is { } isShownAt)
                ShownElsewhere.Allow(stage, round, isShownAt);
        stage.Reunites(round => round.Answer, level: -3.9f, step: 2, size: 1.9f);
    }

    /// <summary>What goes with the group may be seen on somebody, too.</summary>
    private static Func<Vector2, bool>? WhereCastHas(Thing answer)
    {
        var kind = Lessons.Mathematics.Kind.All.First(kind => kind.Members.Contains(answer)).Members;
        return kind.Contains(Pictures.Shirt) ? Clothes.Contains
            : kind.Contains(Pictures.Daisy) ? point => Array.Exists(Flowers, flower => flower.Contains(point))
            : kind.Contains(Pictures.Nose) ? Body.Contains
            : null;
    }
}
