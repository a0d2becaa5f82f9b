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
        stage.KeepsForEnding();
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

        // The stones that it has in store grow smaller with every meal.
        var larder = new SceneObject("Larder", stage.Play) { Position = new Vector2(4.2f, -1.2f) };
        stage.Prop(Holders.Stone, larder.Position + new Vector2(0, 0.9f), size: 0.95f, larder, order: -9);
        foreach (var x in (float[])[-0.48f, 0.48f])
            stage.Standing(Holders.Stone, larder.Position + new Vector2(x, 0), size: 0.95f, larder, order: -7);
        larder.Sounding(Sounds.Thud).Group = stage.Rig.Sfx.Group;
        var heap = larder.Add(new Game318_Splash());
        stage.Every(round => round.Correct.After).Signal(heap.sink);
    }
}
