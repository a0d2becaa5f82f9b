/*
 * Sets up a game about helping, in which a right answer changes the picture to show the deed done
 * and a heart fills on the wall. The frames and the controller are joined by LeadsByHand, after
 * which the pictures, the reunion and the hearts follow. Empty and full hearts take their
 * positions from HeartPlace, so that a full one covers its outline.
 */
using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.Neighbours;

namespace Tembra.Games.Guided.Game545;

/// <summary>In the playroom, every kind deed fills one more heart on the wall.</summary>
public sealed class Game545Scene() : GuidedScene(545, Setting.Playroom, new Helping(level: 2))
{
    private const float HeartSize = 0.8f;
    private static readonly Sprite EmptyHeart = Pictures.Heart.Sprite.Silhouette(Color.Hex("#EAC896"));

    public override Sprite Icon => Pictures.Heart;

    protected override Line Story =>
        new("Every time we help, we win a heart!", "¡Cada vez que ayudamos, ganamos un corazón!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.Card,
            new()
            {
                Count = 2,
                Size = new(2.7f),
                Layout = Layout.Ground(-3.6f),
            }
        );
        var game = stage.Controller(new Override_GP_Game_545_ChallengeController());
        stage.LeadsByHand(game, frames, last: Hue.Pink);
        stage.RevealsLastApart(game.FadeInBigOptions);

        var pictures = stage.Subjects(
            new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 2.4f), new Vector2(3.2f)) }
        );
        foreach (var round in stage.Rounds)
        {
            // Looks up the round's first picture; the locals are new for each pass of the loop, so
            // the callback below changes its own round's picture.
            var framed = pictures[round.Index][0];
            var size = framed.Sprite!.Size;
            // Fitted to the size of the sprite it replaces, so the frame does not jump when the
            // two are swapped.
            var helped = Holders.Frame.With(HelpedArt.After(round.Lesson)).Fitted(size.X, size.Y);
            round.FillsGap(() => framed.Sprite = helped, at: framed.Owner);
        }
        stage.Reunites(round => HelpedArt.Together(round.Lesson), level: -3.5f, step: 2, size: 2.6f);
        // All empty hearts are on the wall from the start, at order -10, and the earned ones come
        // in above them at order 5.
        foreach (var round in stage.Rounds)
            stage.Prop(EmptyHeart, HeartPlace(stage, round), HeartSize, order: -10);
        stage.Gathers(
            round =>
                stage.Prop(Pictures.Heart, HeartPlace(stage, round), HeartSize, order: 5).Animated(Motions.Breathe),
            Sounds.Sparkle
        );
    }

    private static Vector2 HeartPlace(Stage stage, StagedRound round) => new(stage.InRow(round, step: 1.1f), 0.55f);
}
