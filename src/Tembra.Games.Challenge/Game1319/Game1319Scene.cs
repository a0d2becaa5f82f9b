/*
 * Sets up a feeding game in which three stones lie to the right of a monster. Build makes the
 * feeding set first, because the controller takes its monster, stones and effects from it. The
 * growth, the explanations and the ending then work on that same monster.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game1319;

/// <summary>On the moon, a monster wants the greatest or the least of the numbers on three moon rocks.</summary>
public sealed class Game1319Scene() : ChallengeScene(1319, Setting.Moon, new GreatestAndLeast(level: 3))
{
    /// <summary>The monster's size before it has eaten.</summary>
    private const float Hungry = 0.85f;

    public override Sprite Icon => Monsters.Of(Hue.Pink);

    protected override Character Host => Character.Borro;

    protected override Line Story =>
        new("The moon monster is hungry for rocks!", "¡El monstruo de la luna quiere comer rocas!");

    protected override void Build(Stage stage)
    {
        var feeding = new Feeding(
            stage,
            Hue.Pink,
            new Vector2(-3.05f, -3.4f),
            scale: 1.2f,
            stoneSize: 3,
            new(-0.1f, -2.75f),
            new(2.2f, -2.75f),
            new(4.5f, -2.75f)
        );
        feeding.Write(
            new Game_319_ALT_Override
            {
                monsterObject = feeding.Monster,
                rockEatAnim = feeding.Crumbs,
                incorrectMonsterExclamationGO = feeding.Exclamation,
                hostGameObject = stage.Cast.Host.Owner,
                monsterEatingClip = Sounds.Munch,
                NumberStones = [.. feeding.Stones],
            }
        );
        // The same Hungry must go to GrownTo below, as it is the size growth starts from. GrownTo
        // serves as the share of the way from the monster to the point of explanation: 1 leaves
        // that point alone, 0.85 brings it 15 percent nearer. ExplainedAt must have a value by
        // then.
        stage.Grows(feeding.Monster, Sounds.SlideUp, from: Hungry);
        foreach (var round in stage.Rounds)
            round.Right.ExplainedAt = Vector2.Lerp(
                feeding.Monster.Position,
                round.Right.ExplainedAt!.Value,
                stage.GrownTo(round, from: Hungry)
            );
        stage.Ending.Before.Move(feeding.Monster, feeding.Monster.Position with { X = 0 }, 0.8, hop: 0.4f);
        stage.Reunites(stage.NumbersFound(_ => Holders.Stone), level: -4.3f, step: 1.6f, size: 1.3f);
    }
}
