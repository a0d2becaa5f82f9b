/*
 * Shows a framed picture for each round and swaps it for one in which help has been given. The
 * swap is prepared during Build and runs when the round's gap is filled. On the wall, a row of
 * empty hearts is laid out first, and the hearts that are won land on top of them. HeartPlace
 * gives both their position, so they coincide.
 */
using Tembra.Games.Sets.Neighbours;

namespace Tembra.Games.Challenge.Game545;

/// <summary>In the playroom, every kind deed fills one more heart on the wall.</summary>
public sealed class Game545Scene() : ChallengeScene(545, Setting.Playroom, new Helping(level: 2))
{
    private const float HeartSize = 0.8f;
    private static readonly Sprite EmptyHeart = Pictures.Heart.Sprite.Silhouette(Color.Hex("#EAC896"));

    public override Sprite Icon => Pictures.Heart;
    protected override Line Story =>
        new("Every time we help, we win a heart!", "¡Cada vez que ayudamos, ganamos un corazón!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_545_ChallengeController());
        var pictures = stage.Subjects(
            new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 2.4f), new Vector2(3.2f)) }
        );
        foreach (var round in stage.Rounds)
        {
            var framed = pictures[round.Index][0];
            var size = framed.Sprite!.Size;
            // The new picture is fitted to the size of the old one, so the frame does not jump
            // when the sprite is replaced.
            var helped = Holders.Frame.With(HelpedArt.After(round.Lesson)).Fitted(size.X, size.Y);
            round.FillsGap(() => framed.Sprite = helped, at: framed.Owner);
        }
        stage.Options(
            new()
            {
                OnHue = FrameProps.Present,
                Size = new(2.7f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        stage.Reunites(round => HelpedArt.Together(round.Lesson), level: -3.5f, step: 1.95f, size: 3);
        foreach (var round in stage.Rounds)
            stage.Prop(EmptyHeart, HeartPlace(stage, round), HeartSize, order: -10);
        // Same place and size as the empty heart but one order higher, at -9 over -10, so the won
        // heart covers it.
        stage.Gathers(
            round => stage.Prop(Pictures.Heart, HeartPlace(stage, round), HeartSize, order: -9).Animated(Motions.Sway),
            Sounds.Sparkle
        );
    }

    private static Vector2 HeartPlace(Stage stage, StagedRound round) => new(stage.InRow(round, step: 1.1f), 0.5f);
}
