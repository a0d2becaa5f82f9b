/*
 * Builds a riddle game around a shelf of boxes, one for each round. Build sets out the table and
 * the boxes first, because the controller takes the boxes when it is made, and then ties the
 * controller's methods to moments of the stage: the intro, the first question, each answer and the
 * ending. Boxes and rounds are paired by position, so their order has to stay the same.
 */
namespace Tembra.Games.Guided.Game359;

/// <summary>In the cave, every riddle that the child solves opens one of five mystery boxes.</summary>
public sealed class Game359Scene() : GuidedScene(359, Setting.Cave, new Riddles(level: 2))
{
    private const float BoxSize = 1.9f;
    private const float Shelf = 0.6f;

    public override Sprite Icon => Pictures.TreasureChest;
    protected override Line Story =>
        new("What is hiding in the mystery boxes?", "¿Qué se esconde en las cajas misteriosas?");

    protected override void Build(Stage stage)
    {
        stage.Prop(stage.Furniture.Table(840, 170).WithPivot(0.5f, 0.97f), new Vector2(0, Shelf), order: -8);
        var boxes = stage.Each(round => MysteryBox(stage, round));
        var game = stage.Controller(
            new GP_Game_359ChallengeController { boxes = boxes, correctClipAudio = Sounds.Magic }
        );
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(2.9f, 2.3f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.Rounds[0].Question.Before.Signal(game.FadeInBoxes);
        stage.PointsAtOptionsWith(game.WiggleOption);
        foreach (var (round, box) in stage.Rounds.Zip(boxes))
        {
            round.Question.Before.Play(box, Motions.Hop).Sound(Sounds.Knock).Wait(0.7);
            round.Correct.Before.Play(box, Motions.Wobble).Wait(0.6).Signal(game.BoxImageOn).Signal(game.PlaySparkle);
            // A skipped round signals its box's picture as well, only without the wobble and the
            // sparkle.
            round.Skip.Before.Signal(game.BoxImageOn);
        }

        stage.Ending.Before.Signal(game.FadeInBoxImages).Wait(0.1).Fade(stage.Play, 0);
        stage.Reunites(round => Holders.Block(Hue.At(round.Index)).With(round.Lesson.Right[0].Picture), level: -3.3f);
    }

    private static SceneObject MysteryBox(Stage stage, StagedRound round)
    {
        // Round indexes 0 to 4 give x = -4.1, -2.05, 0, 2.05 and 4.1. Half a box above the shelf,
        // 0.6 + 0.95, puts the centre at y = 1.55.
        var (block, at) = (
            Holders.Block(Hue.At(round.Index)),
            new Vector2((round.Index - 2) * 2.05f, Shelf + BoxSize / 2)
        );
        var box = stage.Prop(block.With(Choices.Gap), at, BoxSize);
        box.Picture().Alpha = 0;
        stage.Prop(block.With(round.Lesson.Right[0].Picture), at, BoxSize, box, order: 1).AsFigure().Hidden();
        Fx.Sparkle.At(at, box);
        return box;
    }
}
