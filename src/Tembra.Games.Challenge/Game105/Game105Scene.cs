/*
 * Shows somebody's trouble in a bubble above a row of possible helps. Build pairs each round with
 * its trouble in order, and prepares a picture of the same subject after being helped. When the
 * round's gap is filled, that picture replaces the trouble in the bubble, and Helped supplies the
 * version used for the reunion.
 */
using Tembra.Games.Challenge.Sets.HappyMeters;
using Tembra.Games.Sets.Neighbours;

namespace Tembra.Games.Challenge.Game105;

/// <summary>In the park, the child finds what would help somebody, and the happy meter rises.</summary>
public sealed class Game105Scene() : ChallengeScene(105, Setting.Park, new Helping(level: 2))
{
    private static readonly Vector2 Bubble = new(-0.6f, 1.9f);

    protected override Line Story =>
        new("Every time we help, everybody gets happier!", "¡Cada vez que ayudamos, todos están más contentos!");

    /// <summary>A dog and a plant are smaller than people.</summary>
    private static Sprite Helped(StagedRound round)
    {
        // A towel or watering can as the right answer marks the smaller subjects, which are fitted
        // to 0.75 instead of 1.
        var size =
            round.Right.Choice.Value.Equals(Pictures.Towel) || round.Right.Choice.Value.Equals(Pictures.WateringCan)
                ? 0.75f
                : 1;
        return HelpedArt.After(round.Lesson).Fitted(size, size);
    }

    protected override void Build(Stage stage)
    {
        stage.RaisesHappyMeter(Game_105_OverrideScript.GameNumber.Game105);
        var troubles = stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(Bubble, new(3.8f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(new() { Size = new(2.3f), Layout = Layout.Ground(y: -3.8f, width: 9) });
        foreach (var (round, trouble) in stage.Rounds.Zip(troubles))
        {
            // The helped picture is fitted to the trouble's own size, so the bubble does not jump
            // when the sprites are swapped.
            var size = trouble[0].Sprite!.Size;
            var helped = Holders.Bubble.With(HelpedArt.After(round.Lesson)).Fitted(size.X, size.Y);
            round.FillsGap(() => trouble[0].Sprite = helped, at: trouble[0].Owner);
        }
        stage.Reunites(Helped, level: -3.7f, step: 2, size: 2.4f, isToScale: true);
    }
}
