/*
 * Stages a letter-matching round with Wrenli on a toadstool beside a sign, and flowers in a bed
 * below. Build hands Wrenli's avatar to the controller, then plants the first round's flowers in
 * soil. For the ending it fades that soil, composes one flower per round with both letters on it,
 * and shows new soil under the row.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game511;

/// <summary>Wrenli shows a letter on a sign, and the child taps the flower that bears its partner.</summary>
public sealed class Game511Scene() : ChallengeScene(511, Setting.MushroomGlade, new UpperAndLowerCase(level: 1))
{
    /// <summary>
    /// The height of Wrenli's position and of the toadstool's pivot; the sign's area starts 0.1
    /// lower. Change it here to move the group together.
    /// </summary>
    private const float KnollLevel = 0.8f;
    private const float BedLevel = -3.7f;

    protected override Line Story => new("Wrenli has planted letter flowers!", "¡Wrenli sembró flores con letras!");

    protected override void Build(Stage stage)
    {
        var wrenli = Character.Wrenli.Create(stage.Play).Owner;
        (wrenli.Position, wrenli.Scale) = (new Vector2(1.7f, KnollLevel), new Vector2(0.85f));
        stage.Prop(Toadstool, new Vector2(0, KnollLevel), order: -15);
        var game = stage.Controller(
            new ChallengeController_Game511_Override { wrenli = wrenli.Add(new AvatarController()) }
        );

        stage.Subjects(new() { On = Holders.Sign(), Area = new(new(-3, KnollLevel - 0.1f), new(0.6f, 4.1f)) });
        stage.Options(
            new()
            {
                OnHue = Holders.Flower,
                Layout = Layout.Ground(BedLevel),
                Motion = Motions.Sway,
            }
        );
        // Soil is laid once, at the first round's flower positions, and takes the place of the
        // ground shadows. It fades before the ending, when the flowers stand in a different row.
        foreach (var flower in stage.Rounds[0].Options)
        {
            flower.Object.Parent!.Require<GroundShadow>().Enabled = false;
            stage.Ending.Before.Fade(
                stage.Prop(OutdoorArt.Soil, flower.Home with { Y = BedLevel }, size: 1.5f, order: 20),
                0
            );
        }
        // Joins the upper-case form to the value itself: b becomes "Bb". The list follows the
        // rounds, so round.Index finds the right pair.
        var pairs = stage.Each(round => $"{round.Right.Choice.Value}".ToUpperInvariant() + round.Right.Choice.Value);
        var anyFlower = Holders.Flower(Hue.Pink);
        stage.Reunites(
            stage.Rounds.Select(round =>
            {
                // Is given all the pairs as well as its own, so the lettering can take the whole
                // set into account.
                var pair = Lettering.Of(pairs[round.Index], among: pairs);
                // The visible flower is the round's own holder. The pink one only supplies the fit
                // and the face centre, so the measurements don't depend on the round's hue.
                return Mounting.Compose(
                    round.Right.Look!.Holder!,
                    pair,
                    anyFlower.ScaleToFit(pair),
                    anyFlower.FaceCenter
                );
            }),
            level: -3.7f,
            size: 2.7f,
            step: 2
        );
        // Hidden until the ending. Its step of 2 must equal the reunion's step, or the soil would
        // no longer lie under the flowers.
        foreach (var round in stage.Rounds)
            stage.Ending.Before.Show(
                stage
                    .Prop(OutdoorArt.Soil, new Vector2(stage.InRow(round, step: 2), -3.6f), size: 1.2f, order: 20)
                    .Hidden()
            );
        stage.PointOutOptions(game.WiggleOption);
    }

    /// <summary>Wide enough for Wrenli and her sign. Its pivot is where they stand.</summary>
    private static Sprite Toadstool { get; } =
        Drawn.Sprite(
            "wide toadstool",
            s =>
            {
                s.Shadow(0, 168, 110);
                // The stem is drawn first so that the cap covers its top, and the white spots come
                // last.
                s.Bold(Forms.Curve("M-52 40H52Q58 120 76 166Q0 180-76 166Q-58 120-52 40Z"), 0xFFF1DA, 8);
                s.Bold(Forms.Curve("M-270 50Q-270-22 0-22Q270-22 270 50Q0 92-270 50Z"), 0xF2667A, 9);
                foreach (var (x, y) in ((int, int)[])[(-205, 32), (-110, 44), (0, 40), (115, 46), (208, 30)])
                    s.Flat(Forms.Oval(x, y, 24, 10), Ink.White);
            }
        );
}
