namespace Tembra.Games.Challenge.Game157;

/// <summary>On the pond, the child lines up a whole family of ducks, always taking the biggest that is left.</summary>
public sealed class Game157Scene() : ChallengeScene(157, Setting.Pond, new BigAndSmall(level: 2, Pictures.Duck))
{
    private const float Shore = -0.95f;
    private const float Mother = 2.2f;

    /// <summary>A duck is as big in the line as on the pond, so that it fits its place there.</summary>
    private static readonly float[] Sizes = [1.85f, 1.57f, 1.34f, 1.14f, 0.97f, 0.82f];

    // By size, where each duck waits.
    private static readonly Vector2[] Pads =
    [
        new(0.9f, -3.65f),
        new(-4.1f, -3.1f),
        new(4.25f, -3.05f),
        new(-0.9f, -3.65f),
        new(2.75f, -3.45f),
        new(-2.45f, -3.5f),
    ];
    private static readonly Line WhichOfThem = new(
        "Which duck on the lily pads is the biggest?",
        "¿Cuál de los patos que están sobre las hojas es el más grande?"
    );

    protected override Line Story =>
        new("The ducks walk in a line, from big to small.", "Los patos caminan en fila, de grande a pequeño.");

    protected override bool Suits(Round round, int challenge) => round.Question.English.Contains("biggest");

    protected override Round Adapted(Round round, int challenge) => round with { Question = WhichOfThem };

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_157_ChallengeController());
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer =
            stage.Effects.shouldCorrectObjMoveToTarget =
            stage.ClearsForEnding =
                false;
        stage.HowToPlay = new Line("Drag it into the line.", "Arrástralo a la fila.");
        var family = new SceneObject("Family", stage.Play);
        var tail = -2.7f;
        stage.Standing(Pictures.Duck, new Vector2(tail - Mother / 2, Shore), Mother, family).Animated(Motions.Breathe);
        SceneObject[] ducks = [.. Sizes.Zip(Pads, (size, pad) => Waiting(stage, size, pad))];

        foreach (var round in stage.Rounds)
        {
            var size = Sizes[round.Index];
            var place = new SceneObject("Place in the line", family) { Position = InLine(tail + size / 2, size) }
                .Animated(Motions.Breathe)
                .Hidden();
            tail += size;
            stage.Prop(Pictures.Duck, place.Position, size * 0.98f, place, order: -6);
            var cover = stage.DropZone(place.Position, Pictures.Duck.Sprite.Silhouette(Palette.Gray), size, place);
            foreach (var duck in ducks.OrderBy(duck => duck != ducks[round.Index]))
            {
                var isRight = duck == ducks[round.Index];
                var option = round.Offer(duck, isRight ? round.Lesson.Right[0] : round.Lesson.Wrong[0], isRight);
                option.DropsOn([cover], cover, placed: null, option.Feedback);
                option.Data.shouldStayVisible = !isRight;
            }
            round.Turns.Add(new Turn(Move.Drag(ducks[round.Index], cover), Move.Drag(ducks[^1], cover)));
            round.Prepare(() => place.Active = true);
            round.Correct.Before.Effect(Fx.Splash, place).Sound(Sounds.Quack);
        }
        stage.Ending.Before.Move(ducks[^1], InLine(tail + Sizes[^1] / 2, Sizes[^1]), 0.8, hop: 1).Sound(Sounds.Quack);
    }

    private static Vector2 InLine(float x, float size) => new(x, Shore + size / 2);

    private static SceneObject Waiting(Stage stage, float size, Vector2 pad)
    {
        stage.Prop(WoodlandArt.LilyPad, pad + Vector2.UnitY * 0.1f, size: 1.35f, order: -4);
        return stage.Prop(Pictures.Duck, pad + Vector2.UnitY * size / 2, size).AsOption();
    }
}
