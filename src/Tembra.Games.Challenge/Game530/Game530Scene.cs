/*
 * Stages a reading game at the lagoon, with the word on a banner and the answers on two pails. The
 * controller is made before the timeline is filled, since later steps pass on its methods
 * WiggleOption, PromptFinished and FadeOutAnswerChoices. The turtle is placed last and travels
 * towards the water, where foam appears around it in the last round.
 */
using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Challenge.Game530;

/// <summary>
/// At the lagoon, a plane tows a word by, and each word that is read takes a turtle nearer to the water.
/// </summary>
public sealed class Game530Scene() : ChallengeScene(530, Setting.Lagoon, new ReadTheWord(level: 3))
{
    private static readonly Vector2[] Places = [new(-3.3f, -2.3f), new(3.3f, -2.3f)];

    protected override Line Story =>
        new(
            "With every word, the turtle gets nearer to the sea!",
            "¡Con cada palabra, la tortuga se acerca más al mar!"
        );

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = ReadingArt.Banner, Area = new(new(-2, 1.5f), new(4, 3.7f)) });
        var plane = stage.Prop(Pictures.Airplane, new Vector2(-2.7f, 2.7f), size: 2);
        (plane.Scale, plane.Rotation) = (new Vector2(-1, 1), 40);
        // Without its banner it has nothing left to do here.
        stage.Ending.Before.Move(plane, new Vector2(-11, 3.2f), seconds: 1.5);
        // Each poof has the place of one pail: Poof1 the first and Poof2 the second, in the order
        // of Places.
        var game = stage.Controller(
            new Game_530_ChallangeController { Poof1 = new(Places[0], size: 1.6f), Poof2 = new(Places[1], size: 1.6f) }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameProps.Pail,
                Size = new(3.2f),
                Layout = Layout.At(Places),
            }
        );
        stage.PointOutOptions(game.WiggleOption);
        stage.Reunites(round => round.Answer, level: -3.7f, size: 2, step: 2);
        stage.ExhibitsWords(Holders.Cloud, new Vector2(0, 1.9f), step: 2);
        foreach (var round in stage.Rounds)
        {
            var fromHost = round.Section("the host's prompt", _ => game.PromptFinished);
            fromHost.Speech.Say(round.Lesson.Reminder);
            // The section must exist before its start can be read. The time is kept with the round
            // because the controller answers a tap on the host with a prompt of its own, which is
            // this reminder.
            round.Data.guidedPracticeData.hostPromptTime = fromHost.Start;
        }
        // The wait of 0.4 seconds outlasts the controller's fade of the right option, which takes
        // 0.35, so that the pail is gone before the timeline goes on.
        stage.Every(round => round.Correct.After).Signal(game.FadeOutAnswerChoices).Sound(Sounds.Poof).Wait(0.4);
        var turtle = stage.Prop(Pictures.Turtle.Sprite.OnItsFeet(), new Vector2(0.9f, -2.2f), size: 1.1f);
        stage.Travels(turtle, new Vector2(-0.6f, -0.65f), Sounds.Steps);
        // With the last word it swims.
        var water = stage
            .Prop(Ships.Foam(1.2f), turtle.Position + new Vector2(0, 0.1f), parent: turtle, order: 1)
            .Hidden();
        // The foam is a child of the turtle and so moves along with it. It stays hidden until 0.9
        // seconds into this part of the last round.
        stage.Rounds[^1].Solved.Story.Wait(0.9).Show(water).Sound(Sounds.Splash);
    }
}
