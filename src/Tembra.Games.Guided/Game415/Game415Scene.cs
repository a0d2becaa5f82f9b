using Tembra.Games.Sets.Graphs;

namespace Tembra.Games.Guided.Game415;

/// <summary>At the market, the child compares two stalls' fruit and taps the kind of which there is more.</summary>
public sealed class Game415Scene() : GuidedScene(415, Setting.Market, new CompareGroups(level: 1))
{
    protected override Line Story => new("You can find anything at our market!", "¡En nuestro mercado hay de todo!");

    /// <summary>The demonstration always answers the left option.</summary>
    protected override bool Suits(Round round, int challenge) => challenge > 1 || RightIsLeft(round);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        // The stalls stay, and only what they sell changes.
        foreach (var x in (float[])[-2.525f, 2.525f])
            stage.Prop(Stalls.WithBoard.Sprite, new Vector2(x, 1.35f), order: -12);
        var goods = stage.SharedSubjects(
            new() { On = Stalls.WithBoard, Area = Bounds.Around(new(0, 1.35f), new(10, 5)) }
        );
        var game = stage.Controller(new GP_Game_415_ChallengeController());
        // Each crate stands below its own stall.
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Crate,
                RightAt = number => RightIsLeft(Rounds[number - 1]) ? 0 : 1,
                Size = new(2.5f),
                Layout = Layout.At(new(-2.52f, -3.8f), new(2.52f, -3.8f)) with { Anchor = 0 },
                Children = [OptionPart.Holder, OptionPart.Mark],
            }
        );

        foreach (var round in stage.Rounds)
        {
            var (more, _) = goods[RightIsLeft(round.Lesson) ? 0 : 1];
            ShownGroup.MayAnswer(round, () => more.Bounds.Contains(Pointer.Position));
        }
        stage.Reunites(round => round.Answer, level: -3.3f, size: 1.8f);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage
            .Every(round => round.Prompt.After)
            .Signal(game.WiggleLeftObj)
            .Wait(0.5)
            .Signal(game.WiggleRightObj)
            .Wait(0.5);
    }

    private static bool RightIsLeft(Round round) => round.Quantities[0].Thing == round.Right[0].Value;
}
