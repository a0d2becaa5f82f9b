/*
 * Lays out the cave challenge: Build lets a Feeding set make the monster, stones, crumbs and
 * exclamation, then hands those same objects to the controller. Beside the monster stands a pile
 * of six stones with a Game318_Splash on it. When a round is solved, the pile shrinks with a thud
 * and its topmost visible stone is hidden. The ending hides the pile before the found numbers
 * reunite.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game318;

/// <summary>In the cave, a monster on a boulder eats only the stone with the number that it asks for.</summary>
public sealed class Game318Scene() : ChallengeScene(318, Setting.Cave, new NumeralNames(level: 4))
{
    public override Sprite Icon => Monsters.Of(Hue.Green);

    protected override Character Host => Character.Borro;

    protected override Line Story =>
        new("This friendly monster eats number stones!", "¡Este monstruo amistoso come piedras con números!");

    protected override void Build(Stage stage)
    {
        stage.Standing(Holders.Stone, new Vector2(0, -1.5f), size: 3, order: -6).Scale = new Vector2(1.35f, 1);
        var feeding = new Feeding(stage, Hue.Green, new Vector2(0, 0), 1.3f, 3.4f, Layout.Row(-2.85f).Places(3, 0));
        feeding.Write(
            new Game_318_ALT_Override
            {
                monsterObject = feeding.Monster,
                rockEatAnim = feeding.Crumbs,
                incorrectMonsterExclamationGO = feeding.Exclamation,
                hostGameObject = stage.Cast.Host.Owner,
                monsterEatingClip = Sounds.Munch,
                NumberStones = [.. feeding.Stones],
            }
        );

        // What it has in store grows less with every meal.
        var larder = new SceneObject("Larder", stage.Play) { Position = new Vector2(4.2f, -1.2f) };
        // Listed from the top of the pyramid down, because the search for the first active stone
        // below relies on this order: one stone at 1.5, two at 0.92, three at 0.34.
        SceneObject[] store =
        [
            .. (
                ((float X, float Level)[])
                    [(0, 1.5f), (0.36f, 0.92f), (-0.36f, 0.92f), (0.72f, 0.34f), (-0.72f, 0.34f), (0, 0.34f)]
            ).Select(
                (place, index) =>
                    stage.Prop(
                        Holders.Stone,
                        larder.Position + new Vector2(place.X, place.Level),
                        size: 0.72f,
                        larder,
                        order: index - 12
                    )
            ),
        ];
        // Game318_Splash.sink requires an AudioSource on its own object, so the thud has to sit on
        // the larder itself.
        larder.Sounding(Sounds.Thud).Group = stage.Rig.Sfx.Group;
        var heap = larder.Add(new Game318_Splash());
        // A solved round takes 0.09 off the scale, so three leave it at 0.73, and uses up one
        // stone. First throws once none is active, so the six places allow six solved rounds at
        // most.
        foreach (var round in stage.Rounds)
            round
                .Solved.After.Signal(heap.sink)
                .Signal(() => store.First(stone => stone.Active).Active = false, "the topmost stone goes");
        stage.Ending.Before.Hide(larder);
        stage.Reunites(stage.NumbersFound(Holders.Gem), level: -3.9f, step: 1.85f, size: 1.6f);
    }
}
