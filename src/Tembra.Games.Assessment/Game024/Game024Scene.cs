/*
 * Places letter rocks on the ground, two monsters at the sides, and a chest behind a pile of
 * boulders. Each rock gets hidden rubble whose shards fly to a monster, and the controller shows
 * it when the timeline signals the break. The timeline's waits are tied to the length of that
 * flight, so sound, shards and monsters keep together.
 */
namespace Tembra.Games.Assessment.Game024;

/// <summary>
/// In the cave, the child picks a letter rock by its sound. The monsters eat the rubble, and find a treasure.
/// </summary>
public sealed class Game024Scene() : CheckUpScene(24, Setting.Cave, new LetterSounds(level: 1))
{
    private const float BreakTime = 1.2f;

    private static readonly Vector2[] Monsters = [new(-3.3f, -1), new(3.3f, -1)];
    private static readonly Vector2[] Shards = [new(-0.7f, -0.7f), new(0, 0.2f), new(0.7f, -0.6f)];
    private static readonly Vector2[] Boulders = [new(-0.8f, -0.4f), new(0.8f, -0.4f), new(0, 0.65f)];

    protected override Line Story =>
        new("These friendly monsters love to munch rocks!", "¡A estos monstruos les encanta comer piedras!");

    public override Sprite Icon => Creatures.Critter(Hue.Orange);

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(3, 2.3f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        // Order -4 puts the chest behind the boulders at -3, so it comes into full view only when
        // the controller fades them on the fifth opportunity.
        stage.Standing(Pictures.TreasureChest, new Vector2(0, -0.9f), size: 2, order: -4);
        // Rubble is built at the first round's option places and used again in later rounds, so
        // those places must stay the same.
        var game = stage.Controller(
            new EE_Game_024_ChallangeController
            {
                rocksP = [.. Boulders.Select(place => stage.Prop(Holders.Stone, place, size: 2, order: -3))],
                RocksParticle = [.. stage.Rounds[0].Options.Select(option => Rubble(stage, option.Home))],
                monsters = [Monster(stage, Monsters[0], Hue.Orange), Monster(stage, Monsters[1], Hue.Green)],
            }
        );
        // FadeOutStoneSprite fades the rocks to this value, so 0 makes them vanish completely.
        stage.Effects.fadeValue = 0;
        // The rocks break after 0.4 s and the munch follows 0.9 s later, 0.3 s before the shards'
        // flight ends.
        stage
            .Every(round => round.Correct.Before)
            .Wait(0.4)
            .Sound(Sounds.Thud)
            .Signal(game.FadeOutStoneSprite)
            .Wait(BreakTime - 0.3)
            .Sound(Sounds.Munch)
            .Signal(game.PlayMonsterDanceAnim);
        stage.Ending.Before.Signal(game.PlayMonsterDanceAnim);
        stage.Reunites(
            round =>
                new Holder(Gems.Round(Hue.At(round.Index)), Composed.Around(0, 0, 46, 46)).With(
                    round.Right.Choice.Picture
                ),
            level: -3.5f,
            step: 1.7f,
            size: 1.35f
        );
    }

    private static Animator Monster(Stage stage, Vector2 feet, Hue hue)
    {
        stage.Prop(Props.Shadow(170), feet, order: -6);
        return stage
            .Prop(Creatures.Critter(hue), feet, size: 3, order: -5)
            .Add(new Animator { States = new AnimationSet(Motions.Breathe).OnTrigger("Hungry", Motions.Hop) });
    }

    /// <summary>The pieces of a rock, which fly into the monsters' mouths.</summary>
    private static Animator Rubble(Stage stage, Vector2 rock)
    {
        var rubble = new SceneObject("Rubble", stage.Play).Hidden();
        // Holding the last frame keeps the shards at scale 0 once they have been eaten.
        var flight = new AnimationClip("Break", BreakTime, ClipEnd.Hold);
        foreach (var (index, offset) in Shards.Index())
        {
            var shard = stage.Prop(Holders.Stone, rock + offset, size: 1, rubble, order: 20);
            // The way is relative to the shard's start, and ends 0.8 above the monster's feet. A
            // shard at (-2, -3) goes to the left monster by (-1.3, 2.8); one at x = 0 or beyond
            // goes to the right.
            var way = Monsters[shard.Position.X < 0 ? 0 : 1] + new Vector2(0, 0.8f) - shard.Position;
            // The clip finds its shards by name, so each name must be unique within the rubble.
            shard.Name = $"shard {index}";
            // Shards first burst outward and up for 0.3 s, then head for the mouth, and shrink
            // from 0.6 to nothing in the last 0.2 s.
            flight
                .Move(shard.Name, (0, 0, 0), (0.3f, offset.X, 0.5f), (BreakTime, way.X, way.Y))
                .Scale(shard.Name, (0, 1), (BreakTime - 0.2f, 0.6f), (BreakTime, 0));
        }
        return rubble.Add(new Animator { States = new AnimationSet().With(flight).OnTrigger("Normal", null) });
    }
}
