/*
 * Builds six rounds of tapping the right one of several pictures, each on a coloured star.
 * Game_136_2A_ChallengeController puts the star sprites on the options and runs the sparkle, while
 * the scene supplies the sprites, the sparkle's emitter and the signal that ends it. The colour of
 * a star comes from the controller's Stars table, which the scene reads again when it shows the
 * solved pictures together at the end. The two agree as long as challenge ids count from 1 in the
 * order of the rounds.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game1136;

/// <summary>
/// In the forest, the child finds the star whose picture starts with a sound, and a fairy gathers its light.
/// </summary>
public sealed class Game1136Scene() : ChallengeScene(1136, Setting.MagicalForest, new FirstSounds(level: 3))
{
    /// <summary>So wide, the sparkle does not cover what the child is told about.</summary>
    private const float AroundPicture = 0.45f;

    private static readonly Vector2 Lantern = new(1, -2.45f);

    /// <summary>
    /// The numbers in the controller's Stars table are indexes into this array, so a new order here
    /// recolours the stars of every round.
    /// </summary>
    private static readonly Hue[] Hues = [Hue.Yellow, Hue.Pink, Hue.Blue];

    public override Sprite Icon => Actor.Fairy.Portrait;
    protected override Line Story =>
        new("The fairy is collecting wishing stars!", "¡El hada está juntando estrellas de los deseos!");
    protected override int RoundCount => 6;

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                On = WishingStar(Hue.Yellow),
                Size = new(3.1f),
                Layout = Layout.Arc(y: 1.1f, rise: 1.1f),
                Motion = Motions.Sway,
                Children = [OptionPart.Holder, OptionPart.Picture],
            }
        );
        // The star sprites replace those on the option holders, so they are fitted to the size of
        // an option that has already been laid out.
        var size = stage.Rounds[0].Answer.Size;
        var game = stage.Controller(
            new Game_136_2A_ChallengeController
            {
                sparklePartical = Fx.Twinkle.CreateHidden().Owner,
                minScale = AroundPicture,
                optionStarSprite = [.. Hues.Select(hue => WishingStar(hue).Sprite.Fitted(size.X, size.Y))],
            }
        );
        foreach (var round in stage.Rounds)
        {
            foreach (var option in round.Options)
            {
                option.Data.optionSprite = option.Look!.Bare;
                round.Prepare(() => option.Object.Picture().Sprite = null);
            }
            // The signal starts a fade of 0.2 seconds, and the wait of 0.4 leaves time for it to
            // end.
            round.Solved.After.Signal(game.correctAnswerPerformance).Wait(0.4);
        }

        var fairy = stage
            .Prop(Actor.Fairy.Portrait, Lantern + new Vector2(-2.3f, 0.5f), size: 2)
            .Animated(Motions.Bob, Motions.Hop);
        stage.Standing(FrameShapes.Jar(Hue.Purple), Lantern - Vector2.UnitY * 1.1f, size: 2.5f, order: -2);
        // The lights fill the jar in rows of three. Round index 4 gives column 4 % 3 - 1 = 0 and
        // row 4 / 3 = 1, so it sits in the middle of the second row, 0.62 above the first.
        stage.Gathers(
            round =>
                stage.Prop(
                    Controls.GoldStar,
                    Lantern + new Vector2(0.58f * (round.Index % 3 - 1), 0.62f * (round.Index / 3) - 0.6f),
                    size: 0.6f
                ),
            Sounds.Magic
        );
        stage.Every(round => round.Correct.Before).Trigger(fairy, Motions.Hop.Name);
        stage.Reunites(
            round => WishingStar(HueOf(round)).With(round.Right.Choice.Picture).Resting(Posture.Floats),
            level: 0.9f,
            step: 1.75f,
            size: 1.75f
        );
    }

    /// <summary>
    /// Finds the colour that the right option had on screen: if it stands first in the round with
    /// index 1, Stars[1][0] is 1, which is pink.
    /// </summary>
    private static Hue HueOf(StagedRound round) =>
        Hues[Game_136_2A_ChallengeController.Stars[round.Index][round.Options.IndexOf(round.Right)]];

    private static Holder WishingStar(Hue hue) =>
        new(
            $"{hue} wishing star",
            250,
            250,
            Composed.Around(0, 8, 104, 104),
            s =>
            {
                // The star is drawn before the paper disc, which therefore lies on top of it as a
                // plain ground for the picture.
                s.Bold(Star(0, 8, 112, 5, 0.66f).Rounded(10), new Ink(hue.Color), 6);
                s.Flat(Disc(0, 8, 68), new Ink(Palette.Paper));
            }
        );
}
