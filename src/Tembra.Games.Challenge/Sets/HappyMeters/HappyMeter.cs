/*
 * Draws an empty glass column with a pale slot per round, puts a heart on top and prepares one
 * hidden coloured level for each slot. When a round's special section or its skip plays, that
 * level pops in, the heart is redrawn larger and the options fade. Heights are all multiples of
 * LevelHeight measured up from Foot, so slots, levels and heart must change together.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.HappyMeters;

/// <summary>A glass column that fills with a level for each round, under a heart that grows with them.</summary>
public static class HappyMeter
{
    private const int LevelHeight = 56;
    private const float SmallHeart = 0.9f;

    private static readonly Ink Pale = 0xE3ECF5;
    private static readonly Vector2 Foot = new(4.3f, -0.9f);

    /// <summary>Sets the meter up with its controller, and writes each round's special section.</summary>
    public static Game_105_OverrideScript RaisesHappyMeter(this Stage stage, Game_105_OverrideScript.GameNumber number)
    {
        // The column grows with the game: five rounds make it 5 * 56 = 280 high.
        int height = LevelHeight * stage.Rounds.Count;
        stage.Prop(
            Drawn.Sprite(
                "happy meter",
                s =>
                {
                    s.Shadow(0, 26, 70);
                    s.Bold(Box(-56, 4, 112, 22, 10), Paints.Steel, 4);
                    s.Bold(Box(-42, -height - 10, 84, height + 18, 18), Ink.White, 0);
                    // Upwards is negative. Round index 0 spans -54 to -2 and index 1 spans -110 to
                    // -58, which leaves a gap of 4 between slots.
                    foreach (var round in stage.Rounds)
                        s.Flat(Box(-32, 2 - LevelHeight * (round.Index + 1), 64, LevelHeight - 4, 11), Pale);
                }
            ),
            Foot,
            order: -6
        );
        var heart = stage.Prop(Pictures.Heart, Foot + Drawn.Step(0, -height - 50), size: SmallHeart);
        var game = stage.Controller(new Game_105_OverrideScript { GameNo = number });
        stage.Rules.isSpecialAnimAfterChallenge = true;
        foreach (var round in stage.Rounds)
        {
            // The heart grows from 1.0 in round 1 to 1.4 in round 5.
            var size = SmallHeart + 0.1f * round.Number;
            // The half step puts the level's centre on its slot's: index 0 gives -28, midway
            // between -54 and -2.
            var happyMeterLevel = stage
                .Prop(Level(round.Index), Foot + Drawn.Step(0, -LevelHeight * (round.Index + 0.5f)))
                .Hidden();
            // Skip is included so that a skipped round still fills its level and no gap is left in
            // the column.
            Steps
                .Together([round.Special.Speech, round.Skip.After])
                .Show(happyMeterLevel)
                .Play(happyMeterLevel, Motions.PopIn)
                .Sound(Sounds.SlideUp)
                .Signal(() => heart.Picture().Sprite = Pictures.Heart.Sprite.Fitted(size, size), "cheer up")
                .Play(heart, Motions.Hop)
                .Effect(Fx.Hearts, heart)
                .Wait(1)
                .Signal(() => game.FadeAllOptions(0.4), "clear the options")
                .Wait(0.5);
        }
        return game;
    }

    private static Sprite Level(int index) =>
        Drawn.Sprite(
            $"happy level {index}",
            s =>
            {
                // Drawn around its own centre, unlike the slots. The colour share runs from 0 at
                // index 0 to 1 at index 4, so it suits up to five levels.
                s.Solid(
                    Box(-32, 2 - LevelHeight / 2, 64, LevelHeight - 4, 11),
                    Paints.Lemon.Mix(Paints.Rose, index / 4f),
                    4
                );
                s.Flat(Curve("M0-5C6-16 20-8 13 3L0 15Z").Paired, Ink.White);
            }
        );
}
