/*
 * Stages a robot that is completed over the rounds, with its current wish in a bubble beside it.
 * The controller owns no pictures: Build hands it the two renderers and three arrays with one
 * entry per round, and the stage's signals tell it when to swap them. A question shows the unhappy
 * robot and its wish, and an answer or a skip ends with the happy one.
 */
namespace Tembra.Games.Guided.Game515;

/// <summary>In the workshop, a robot tells what it cannot do yet, and the child gives it the part that helps.</summary>
public sealed class Game515Scene() : GuidedScene(515, Setting.LunarWorkshop, new RobotNeeds(level: 1))
{
    public override Sprite Icon => RobotArt.With(RoundCount, isHappy: true);

    protected override Line Story => new("Our robot is not finished yet!", "¡Nuestro robot aún no está terminado!");

    protected override void Build(Stage stage)
    {
        // The scene shows the lesson's picture itself, inside the speech bubble.
        stage.OwnSubjects();
        var robot = stage.Prop(RobotArt.With(0, isHappy: false), new Vector2(0, -3.4f));
        var wish = new SceneObject("Wish", stage.Play) { Position = new Vector2(1.5f, 2.3f) }.Animated(Motions.Bob);
        var game = stage.Controller(
            new GP_Game_515_ChallengeController
            {
                robotSR = robot.Picture(),
                robotAccessoriesSR = wish.Add(new SpriteRenderer()),
                robot = stage.Each(round => RobotArt.With(round.Index, isHappy: false)),
                robotAccessories = stage.Each(round => Holders.SpeechBubble.With(round.Lesson.Shown[0])),
                robotAfterCorrectAns = stage.Each(round => RobotArt.With(round.Number, isHappy: true)),
            }
        );
        stage.FramedOptions(
            game,
            FrameProps.Monitor,
            new() { Count = 2, Layout = Layout.At(new(-3.6f, -3.3f), new(3.6f, -3.3f)) with { Anchor = 0 } }
        );
        stage.RevealsAndHints(game);
        // The controller picks the pictures by ChallengeId, which must already be that of the
        // round being asked.
        stage.Every(round => round.Question.Before).Signal(game.ChangeRobotSprite);
        stage
            .Every(round => round.Correct.Before)
            .Signal(() => game.robotAccessoriesSR.Sprite = null, "grant its wish")
            .Sound(Sounds.Robot);

        // In a lost round, its wish stays in view until the part has been explained.
        foreach (var round in stage.Rounds)
            round.FillsGap(() => robot.Picture().Sprite = game.robotAfterCorrectAns[round.Index], at: robot);
        // Unlike the gap filler above, this also clears the bubble, so it has to wait until the
        // skip is over.
        stage.Every(round => round.Skip.After).Signal(game.ChangeRobotSpriteAfterAnw);
    }
}
