/*
 * Lays out the cutters and cookies, then ties the controller's shakes to points in each round. The
 * cutter shakes before its round's prompt, the right cookie of the hinted round starts shaking
 * after that round's question, and the wrong cookies of the third round rock sideways before their
 * feedback.
 */
namespace Tembra.Games.Guided.Game495;

/// <summary>In the kitchen, a cookie cutter shows a shape, and the child taps the cookie that has it.</summary>
public sealed class Game495Scene() : GuidedScene(495, Setting.Kitchen, new AllOfAShape(level: 1, oneAtATime: true))
{
    protected override Line Story =>
        new("We are drawing shapes on our cookies!", "¡Estamos dibujando figuras en las galletas!");

    protected override void Build(Stage stage)
    {
        var cutters = stage
            .Subjects(new() { On = Holders.SpeechBubble, Area = Bounds.Around(new(-2, 2.1f), new(5, 3.5f)) })
            .Select(row => row.Single().Owner)
            .ToArray();
        // RightAt gives option 1 for round 1 and null, so no fixed place, for the others.
        stage.Options(
            new()
            {
                On = Holders.Cookie,
                Size = new(2.8f),
                Layout = Layout.Table(y: -2.8f),
                RightAt = round => round == 1 ? 1 : null,
            }
        );
        stage.Reunites(stage.Each(round => round.Answer), level: -2.8f, size: 1.9f, step: 2);
        var hinted = stage.Hinted();
        var game = stage.Controller(new GP_Game_495_Challenge_Controller { wiggleobj = hinted.Right.Object });
        hinted.Question.After.Signal(game.WiggleObjectwithtime);
        // Zip pairs by position, so the cutters must stand in the order of the rounds.
        foreach (var (round, cutter) in stage.Rounds.Zip(cutters))
            round.Prompt.Before.Signal(() => game.WiggleShape(cutter));

        // The controller leaves the wrong cookies of this round still.
        foreach (var option in stage.Rounds[2].Options.Where(option => !option.IsRight))
            option.Feedback.Before.Signal(() => game.MoveObjectBackForth(option.Object));
    }
}
