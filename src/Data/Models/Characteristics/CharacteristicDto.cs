/*
 * Pairs one characteristic with its amount; two pairs are equal when both agree.
 */
namespace Brevane.Tarnwick.Data.Models;

public readonly record struct CharacteristicDto(CharacteristicsType Type, float Value);
