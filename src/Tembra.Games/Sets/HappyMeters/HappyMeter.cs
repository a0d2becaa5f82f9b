/*
 * Builds the meter beside the game and scripts how it fills. The column, the face and one hidden
 * level per round are all placed upwards from a single foot point. The controller receives the
 * levels in round order, and the loop pairs them with the rounds again. In a round's special
 * section its level pops in, the face changes and hops, and then the options fade.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.HappyMeters;

/// <summary>A glass column that fills with a level for each round, under a face that smiles once it is full.</summary>
public static class HappyMeter
{
    private const int LevelHeight = 56;

    private static readonly Vector2 Foot = new(4.3f, -0.9f);

    /// <summary>Sets the meter up with its controller, and writes each round's special section.</summary>
    public static Game_105_OverrideScript RaisesHappyMeter(this Stage stage, Game_105_OverrideScript.GameNumber number)
    {
        // Five rounds make a stack of 280. Drawing y grows downwards, so the heights above the
        // foot are negative.
        int height = LevelHeight * stage.Rounds.Count;
        stage.Prop(
            Drawn.Sprite(
                "happy meter",
                s =>
                {
                    s.Shadow(0, 26, 70);
                    s.Bold(Box(-56, 4, 112, 22, 10), Paints.Steel, 4);
                    s.Bold(Box(-40, -height - 8, 80, height + 16, 18), Ink.White, 0);
                }
            ),
            Foot,
            order: -6
        );
        var face = stage.Prop(Pictures.CalmFace, Foot + Drawn.Step(0, -height - 48), size: 1.4f);
        // A level is placed by its middle, hence the half: round 0 lies 28 above the foot, round 1
        // lies 84 above it.
        var game = stage.Controller(
            new Game_105_OverrideScript
            {
                GameNo = number,
                happyMeterLevel = stage.Each(round =>
                    stage.Prop(Level(round.Index), Foot + Drawn.Step(0, -LevelHeight * (round.Index + 0.5f))).Hidden()
                ),
            }
        );
        stage.Rules.isSpecialAnimAfterChallenge = true;
        (stage.OpensOnCover, stage.ClearsForEnding) = (false, false);
        // There must be at least one round, since `[^1]` fails on an empty list.
        stage.Ending.Before.Fade(stage.Rounds[^1].Group, 0);
        foreach (var (round, level) in stage.Rounds.Zip(game.happyMeterLevel))
        {
            // The face is happy from the first round on, and excited in the last. Each new sprite
            // is fitted to 1.4, the size of the face's prop, so that it keeps its size. The
            // closing wait of 0.5 outlasts the fade of 0.4.
            var mood = round == stage.Rounds[^1] ? Pictures.ExcitedFace : Pictures.HappyFace;
            round
                .Special.Speech.Play(level, Motions.PopIn)
                .Sound(Sounds.SlideUp)
                .Signal(() => face.Picture().Sprite = mood.Sprite.Fitted(1.4f, 1.4f), "cheer up")
                .Play(face, Motions.Hop)
                .Effect(Fx.Hearts, face)
                .Wait(1)
                .Signal(() => game.FadeAllOptions(0.4), "clear the options")
                .Wait(0.5);
        }
        return game;
    }

    /// <summary>
    /// Being 52 high in a slot of 56, a level leaves a gap of 4 to the next. The colour goes from
    /// lemon at index 0 to rose at index 4, the fifth round.
    /// </summary>
    private static Sprite Level(int index) =>
        Drawn.Sprite(
            $"happy level {index}",
            s =>
            {
                s.Solid(
                    Box(-32, 2 - LevelHeight / 2, 64, LevelHeight - 4, 11),
                    Paints.Lemon.Mix(Paints.Rose, index / 4f),
                    4
                );
                s.Flat(Curve("M0-5C6-16 20-8 13 3L0 15Z").Paired, Ink.White);
            }
        );
}
