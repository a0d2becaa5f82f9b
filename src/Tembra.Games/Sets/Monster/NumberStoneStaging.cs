/*
 * Builds the monster, chips, exclamation and stones, and hands them to the controller's fields,
 * which its throwing, eating and resetting use. The rounds then deal their choices onto the same
 * stones. Two sizes must agree throughout: the sprites are made larger or smaller to offset
 * StoneScale, which the controller later applies to the stones.
 */
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Sets.Monster;

/// <summary>Sets a hungry monster beside the question, and a row of number stones below.</summary>
public static class NumberStoneStaging
{
    private const float StoneWidth = 2.5f;
    private const float MonsterSize = 3.6f;

    private static readonly Vector2 Feet = new(3.2f, -1.2f);
    /// <summary>
    /// At (3.2, 0.2), where the stones end their flight and the chips appear.
    /// </summary>
    private static readonly Vector2 Jaws = Feet + new Vector2(0, 1.4f);

    private static Sprite Exclamation => Holders.SpeechBubble.With("!");

    public static void FeedsMonster(this Stage stage, NumberStoneController game, Hue hue)
    {
        stage.Controller(game);
        // The controller adds Mouth to this position to find its target, so (3.2, -2.4) leads back
        // to the jaws.
        game.monsterObject = new SceneObject("Monster", stage.Play) { Position = Jaws - NumberStoneController.Mouth };
        var look = Monsters.Of(hue);
        // The longer side decides: a look of 4 by 6 gets 0.6, which the belly picture below needs
        // to match the body.
        var scale = MonsterSize / Math.Max(look.Size.X, look.Size.Y);
        // The body is a child of the monster object, where the controller looks for the animator.
        // Its second clip bears the name of the default EatTrigger.
        var body = stage
            .Prop(look, Feet, MonsterSize, game.monsterObject)
            .Animated(
                new AnimationClip("Base Layer.UM_Idle", 2.4f, ClipEnd.Loop).Stretch(
                    "",
                    (0, 1, 1),
                    (1.2f, 1.02f, 1.04f),
                    (2.4f, 1, 1)
                ),
                new AnimationClip("correct", 1.5f).Stretch(
                    "",
                    (0, 1, 1),
                    (0.5f, 0.94f, 1.12f),
                    (0.7f, 1.14f, 0.88f),
                    (0.9f, 1, 1.04f),
                    (1.1f, 1.1f, 0.92f),
                    (1.5f, 1, 1)
                )
            );
        game.rockEatAnim = stage.Prop(OutdoorArt.StoneChips, Jaws, order: 20).Animated(Motions.PopIn).Hidden();
        game.incorrectMonsterExclamationGO = stage
            .Prop(Exclamation, Feet + new Vector2(1.9f, 3.7f), size: 1.5f)
            .Hidden();
        game.hostGameObject = stage.Cast.Host.Owner;
        game.NumberStones = [.. Layout.Row(y: -2.8f, width: 9.6f).Places(3, 0).Select(place => Stone(stage, place))];

        // Divided here because ResetNumberStones scales the stone: at a StoneScale of 0.5 the
        // sprite is fitted to 5 and appears 2.5 wide.
        float size = StoneWidth / game.StoneScale;
        stage.Subjects(new() { Area = new(new(-4.6f, -0.6f), new(0.9f, 3.9f)) });
        stage.DealsOnto(game.NumberStones, choice => Holders.Stone.With(choice.Picture).Fitted(size, size));
        stage.RevealOptions = game.ResetNumberStones;
        foreach (var round in stage.Rounds)
        {
            // Cleared as a round is prepared, and again before a right answer's feedback, so that
            // no mark from an earlier mistake stays.
            round.Prepare(() => game.incorrectMonsterExclamationGO.Active = false);
            round.Correct.Before.Hide(game.incorrectMonsterExclamationGO);

            round.Right.ShowsOnBelly(Feet, scale);
            // The look takes in the stone's scale, so in the same example 5 becomes 2.5.
            round.Options.ForEach(option => option.Look = option.Look!.Scaled(game.StoneScale));
            // The monster shakes its body under the mark, and after half a second the options open
            // again, if a mistake has been counted.
            foreach (var option in round.Options.Where(option => !option.IsRight))
                option
                    .Feedback.Before.Show(game.incorrectMonsterExclamationGO)
                    .Play(body, Motions.SideToSide)
                    .Wait(0.5)
                    .Signal(game.PlaySetupAudio);
        }
    }

    private static SceneObject Stone(Stage stage, Vector2 at)
    {
        // Its own parent at the same spot makes local zero the stone's home, to which Eat returns
        // it.
        var stone = stage
            .Prop(Holders.Stone, at, parent: new SceneObject("Stone place", stage.Play) { Position = at })
            .Unseen();
        // Still without an outline: ResetNumberStones traces it from whatever sprite the stone
        // then wears.
        stone.Add(new PolygonCollider());
        return stone.AsOption().Hidden();
    }
}
