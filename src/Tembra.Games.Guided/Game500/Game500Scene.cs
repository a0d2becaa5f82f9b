/*
 * Places one animal in a bubble between two brown home cards and wires the controller to them.
 * When a round is solved, the animal loses its bubble, hops to the doorstep of the right home, and
 * the options fade out after the correct feedback. The same renderer serves all rounds, so what
 * one round changes on it must be set again for the next.
 */
using Tembra.Games.Guided.Sets.Homes;

namespace Tembra.Games.Guided.Game500;

/// <summary>On the farm, an animal waits between two homes, and the child taps the one that it lives in.</summary>
public sealed class Game500Scene() : GuidedScene(500, Setting.Farm, new AnimalHomes(level: 1))
{
    private const int InFront = 30;

    protected override Line Story => new("It is time to go home!", "¡Es hora de ir a casa!");

    protected override void Build(Stage stage)
    {
        var animal = stage
            .SharedSubjects(
                new()
                {
                    On = Holders.Bubble,
                    Area = Bounds.Around(new Vector2(0, -1.9f), new Vector2(3)),
                    Motion = Motions.Bob,
                }
            )
            .Single()
            .Renderer;
        // One yellow card is used twice because the controller looks it up by option index and
        // there are two options.
        Sprite yellow = Cards.Blank(Hue.Yellow, HomeCard.Side, HomeCard.Side);
        var game = stage.Controller(
            new GP_Game_500_ChallengeController { middleObj = animal.Owner, optionYellowSprites = [yellow, yellow] }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.Brown, HomeCard.Side, HomeCard.Side),
                Size = yellow.Size,
                Layout = Layout.At(new(-3.3f, -3), new(3.3f, -3)) with { Anchor = 0 },
                Children = [OptionPart.Picture],
            }
        );

        stage.RevealOptions = game.FadeInOptionSprites;
        stage.PointsAtOptionsWith(game.WiggleOptions);
        foreach (var round in stage.Rounds)
        {
            // Without its bubble, it stands in front of its home.
            var atHome = round.Lesson.Shown[0].Fitted(HomeCard.AnimalSize, HomeCard.AnimalSize);
            round.FillsGap(() => (animal.Sprite, animal.Order) = (atHome, InFront));
            // Undoes the raised order of the round before, which would otherwise keep the animal
            // in front.
            round.Prepare(() => animal.Order = 0);
            // The parent is moved, not the animal itself, and the wait equals the 0.7 of the move,
            // so the next step comes once it has landed.
            round
                .Solved.Before.Move(animal.Owner.Parent!, round.Right.Home + HomeCard.Doorstep, 0.7, hop: 1.5f)
                .Sound(Sounds.Hop)
                .Wait(0.7);
            round.Correct.After.Signal(game.FadeOutOptionSprites);
        }
        stage.Reunites(round => HomeCard.Of(round, Hue.Yellow), level: -3.2f, step: 2.1f, size: 1.95f);
    }
}
