/*
 * Stages a game in which the right bubble goes into a backpack. The controller first slides it
 * above the opening; once the answer has been explained, the script here lowers it inside.
 * KeepsPacked is called last, when the rounds have their moves.
 */
using Tembra.Games.Sets.Packing;
using static Tembra.Games.Sets.Packing.SeasonBackpack;

namespace Tembra.Games.Challenge.Game161;

/// <summary>
/// By the waterfall, the child finds what belongs to each season. It floats into a backpack, and peeks out of it.
/// </summary>
public sealed class Game161Scene() : ChallengeScene(161, Setting.Waterfall, new Seasons(level: 3))
{
    public override Sprite Icon => Pictures.Backpack;
    protected override Line Story =>
        new("A whole year fits in my magic backpack!", "¡En mi mochila mágica cabe todo el año!");

    protected override Round Adapted(Round round, int challenge) => ToPack(round);

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game161_ChallengeConOverrideScript());
        var backpack = stage.Backpack();
        var opening = new SceneObject("Opening", backpack) { LocalPosition = new Vector2(0, Height) };
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Bubble,
                Size = new(2.2f),
                Layout = Layout.Arc(y: 0.7f, rise: 2.2f),
                Motion = Motions.Bob,
                Children = [],
                FreshEachRound = true,
            }
        );
        foreach (var round in stage.Rounds)
        {
            var bubble = round.Right.Object;
            // The controller's flight runs on this component, at speed 7.
            bubble.Add(new TransformAnimation { speed = 7 });
            // The controller takes its landing point from this target, so the opening must be set
            // for the right option even if the child only taps.
            round.Right.DropsOn([opening], opening, placed: null, round.Prompt);
            // Sinks the bubble to half the backpack's height while it shrinks to 0.6. The snap
            // waits 0.5 for both to finish.
            round
                .Solved.After.Move(bubble, Feet + Vector2.UnitY * Height / 2, 0.5)
                .Scale(bubble, 0.6f, 0.5)
                .Wait(0.5)
                .Sound(Sounds.Snap)
                .Play(backpack, Motions.Squash);
        }
        stage.KeepsPacked(backpack);
    }
}
