/*
 * Sets up a two-option round by a waterfall. Build creates the controller first, because the stage
 * is later given its WiggleOption and FadeOutCorrectAnswer as callbacks. The options, the closing
 * reunion and the step that follows a correct answer are then declared on the stage.
 */
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Challenge.Game506;

/// <summary>By the waterfall, two things lie on stones, and the child tells which one is alive.</summary>
public sealed class Game506Scene() : ChallengeScene(506, Setting.Waterfall, new LivingThings(level: 1))
{
    protected override Line Story =>
        new("Look what I found by the waterfall!", "¡Mira lo que encontré junto a la cascada!");

    protected override Round Adapted(Round round, int challenge) => LivingThings.BetweenTwo(round);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_506_ChallengeController
            {
                firstMouthSprite = stage.Cast.Guest.Mouth,
                SecondMouthSprite = stage.Cast.Host.Mouth,
            }
        );
        Fixtures.SharedRewards();
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Stone,
                Size = new(3.6f),
                Layout = Layout.Ground(-3.1f),
            }
        );
        stage.PointOutOptions(game.WiggleOption);
        // A round whose right picture is the fish sprite enters the reunion through AtHome; other
        // pictures enter through ToScale. The test compares sprites, so it depends on the choice
        // holding that same Pictures.Fish sprite.
        stage.Reunites(
            round =>
                round.Right.Choice.Picture == Pictures.Fish.Sprite
                    ? Reunion.AtHome(Pictures.Fish)
                    : round.Right.Choice.Picture.ToScale(),
            level: -3.2f,
            size: 1.95f,
            step: 2.1f,
            isToScale: true
        );
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAnswer);
    }
}
