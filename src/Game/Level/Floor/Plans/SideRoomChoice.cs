using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Chooses what lies beside the way. The fewer rooms are left on a floor, the likelier is what it still lacks.</summary>
internal sealed class SideRoomChoice(Random random)
{
    private const float ArtifactChance = .65f, ShopChance = .7f, LessAfterEach = .7f;

    private float _artifactChance = ArtifactChance;
    private bool _hasShop;

    public RoomType Next(int roomsLeft)
    {
        if (random.NextSingle() < _artifactChance / roomsLeft)
        {
            _artifactChance *= LessAfterEach;
            return RoomType.Artifact;
        }
        if (_hasShop || random.NextSingle() >= ShopChance / roomsLeft) return RoomType.Lootbox;
        _hasShop = true;
        return RoomType.ItemShop;
    }
}
